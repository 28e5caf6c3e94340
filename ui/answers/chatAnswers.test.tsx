import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState, type ReactNode } from 'react';
import { dateWheel, withPart } from './ChatDateAnswer';
import { ChatCheckListAnswer, ChatChoiceListAnswer } from './ChatListAnswers';
import { ChatPickerAnswer } from './ChatPickerAnswer';
import { chatWheelOf } from './chatWheels';
import type { ChatAnswerProps } from './useChatAnswer';

test.each([
  [{ id: 1, title: '' }, 'Temperature', '36.0°C', 21],
  [{ id: 5, title: 'oxygen saturation' }, 'HealthCondition', '100%', 151],
  [{ id: 6, title: 'Pulse rate' }, 'HealthCondition', '80bpm', 207],
  [{ id: 1, title: '血圧(高)' }, 'Temperature', '146mmHg', undefined],
  [{ id: 9, title: '体重（kg）' }, 'HealthCondition', '60kg', undefined],
] as const)('the wheel of %j in a check of the kind %s opens at %s', (row, kind, label, id) => {
  expect(chatWheelOf(row, kind, 'Time')?.defaultValue).toEqual({
    label,
    value: label,
    ...(id !== undefined && { id }),
  });
});

test('the hour counts from another id in the check at home', () => {
  const midnight = (id: number, kind: 'Temperature' | 'HealthCondition') =>
    chatWheelOf({ id, title: 'Time' }, kind, 'Time')?.items[0];
  expect([midnight(2, 'Temperature')?.id, midnight(3, 'HealthCondition')?.id]).toEqual([112, 84]);
  expect(midnight(3, 'Temperature')).toBeUndefined();
});

test('a date stays a real one when its month or year is changed', () => {
  expect(withPart(['2024', '01', '31'], 1, '2')).toEqual(['2024', '2', '29']);
  expect(withPart(['2024', '02', '29'], 0, '2023')).toEqual(['2023', '02', '28']);
  expect(withPart(['2024', '05', '07'], 1, '4')).toEqual(['2024', '4', '07']);
  expect(dateWheel(['2024', '2', '07'], 2)).toMatchObject({
    items: { length: 29 },
    defaultValue: { value: '7' },
  });
});

const Stack = createStackNavigator();
const options = ['せき', 'その他'].map((title, index) => ({ id: index + 1, title }));

/** Two answered cards and their chat, in which the first one can be opened again. */
function Chat({ onSubmit }: { onSubmit: ChatAnswerProps['onSubmit'] }) {
  const [reopened, setReopened] = useState(-1);
  const [choices, setChoices] = useState([options[0]]);
  const chat = (questionId: number) => ({
    title: '',
    questionId,
    onSubmit,
    onClickIsSentStatus: setReopened,
  });
  return (
    <>
      <ChatCheckListAnswer
        {...chat(1)}
        isOpen={reopened === 1}
        defaultChoices={choices}
        choices={options}
        onSubmit={(...report) => {
          setChoices(report[0] as typeof options);
          onSubmit(...report);
        }}
      />
      <ChatPickerAnswer {...chat(2)} isOpen choices={[{ id: 1, title: '' }]} chatbotType="Temperature" />
    </>
  );
}

function show(children: ReactNode) {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Chat">{() => children}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
const tap = (name: string | RegExp) => userEvent.click(screen.getByLabelText(name));

test('a card left open closes when another is answered, and shows the answer that counts', async () => {
  const onSubmit = jest.fn();
  show(<Chat onSubmit={onSubmit} />);
  await tap('編集');
  await tap('その他');
  await tap(/^体温 -/);
  await tap('回答する');
  const value = { id: 1, title: '36.0°C', tempId: 21 };
  expect(onSubmit.mock.calls).toEqual([[[value], '', '', 2, false]]);
  expect(screen.getByText('せき')).toBeTruthy();
  expect(screen.queryByText('その他')).toBeNull();
});

test('an option is explained only where there is room for it', async () => {
  const onSubmit = jest.fn();
  const list = (questionId: number, freeText: boolean) => (
    <ChatChoiceListAnswer
      title=""
      questionId={questionId}
      isOpen
      choices={options}
      freeText={freeText}
      needsComment={([chosen]) => chosen?.id === 2}
      onSubmit={onSubmit}
      onClickIsSentStatus={() => {}}
    />
  );
  show(
    <>
      {list(1, true)}
      {list(2, false)}
    </>,
  );
  for (const option of screen.getAllByLabelText('その他')) await userEvent.click(option);
  const [ok, okWithoutBox] = screen.getAllByLabelText('OK');
  await userEvent.click(okWithoutBox);
  expect(onSubmit.mock.lastCall?.[3]).toBe(2);
  expect(ok.getAttribute('aria-disabled')).toBe('true');
  await userEvent.type(screen.getByRole('textbox'), '腰痛');
  await userEvent.click(ok);
  expect(onSubmit.mock.lastCall?.slice(1, 4)).toEqual(['腰痛', '', 1]);
});
