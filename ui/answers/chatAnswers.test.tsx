import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { useState, type ReactNode } from 'react';
import type { AnswerChoice } from '@/app/stores/consultation';
import { dateWheel, withPart } from './ChatDateAnswer';
import { ChatCheckListAnswer, ChatChoiceListAnswer } from './ChatListAnswers';
import { ChatPickerAnswer } from './ChatPickerAnswer';
import { ChatSendBar } from './ChatSendBar';
import { chatWheelOf } from './chatWheels';
import { WithDrafts } from './drafts';
import { TestChat } from './TestChat';
import { noAnswer, type ChatAnswerProps } from './useChatAnswer';
import { useChatCards } from './useChatCards';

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

const choice = (place: number) => ({ ...noAnswer, choices: [options[place]!] });

test('what stands unconfirmed on a card goes along with the large button, which waits for one that is incomplete', async () => {
  const onSubmit = jest.fn();
  const sent = jest.fn();
  show(
    <WithDrafts isAnswered={false} isSending={false}>
      <TestChat answers={[choice(0), choice(0)]} onSubmit={onSubmit}>
        {[
          (chat) => <ChatCheckListAnswer {...chat} choices={options} freeText />,
          (chat) => (
            <ChatChoiceListAnswer
              {...chat}
              choices={options}
              freeText
              needsComment={([chosen]) => chosen?.id === 2}
            />
          ),
        ]}
      </TestChat>
      <ChatSendBar isLoading={false} onPress={() => sent(onSubmit.mock.calls.length)}>
        送信する
      </ChatSendBar>
    </WithDrafts>,
  );
  await userEvent.click(screen.getAllByLabelText('編集')[1]!);
  await tap('送信する');
  expect(sent).toHaveBeenLastCalledWith(0);

  await tap('その他');
  expect(screen.getByLabelText('送信する').getAttribute('aria-disabled')).toBe('true');
  await userEvent.type(screen.getByRole('textbox'), '腰痛');
  await tap('送信する');
  expect(onSubmit.mock.calls).toEqual([[{ ...choice(1), freeText: '腰痛' }, 1]]);
  expect(sent).toHaveBeenLastCalledWith(1);
  expect(screen.getByText('腰痛')).toBeTruthy();
});

test('a picked value is the answer, and a card left open shows the one that counts', async () => {
  const onSubmit = jest.fn();
  function Chat() {
    const [answered, setAnswered] = useState(1);
    const { cardAt } = useChatCards(answered);
    return (
      <>
        <ChatCheckListAnswer {...cardAt(0)} answer={choice(0)} choices={options} onSubmit={onSubmit} />
        <ChatPickerAnswer
          {...cardAt(1)}
          choices={[{ id: 1, title: '' }]}
          chatbotType="Temperature"
          onSubmit={(answer) => {
            setAnswered(2);
            onSubmit(answer);
          }}
        />
      </>
    );
  }
  show(<Chat />);
  await tap('編集');
  await tap('その他');
  await tap(/^体温 -/);
  await tap('回答する');
  const value = { id: 1, title: '36.0°C', tempId: 21 };
  expect(onSubmit.mock.calls).toEqual([[{ ...noAnswer, choices: [value] }]]);
  expect(screen.getByText('せき')).toBeTruthy();
  expect(screen.queryByText('その他')).toBeNull();
});

test('an option is explained only where there is room for it', async () => {
  const onSubmit = jest.fn();
  const needsComment = ([chosen]: readonly AnswerChoice[]) => chosen?.id === 2;
  show(
    <TestChat onSubmit={onSubmit}>
      {[
        (chat) => <ChatChoiceListAnswer {...chat} choices={options} needsComment={needsComment} />,
        (chat) => <ChatChoiceListAnswer {...chat} choices={options} needsComment={needsComment} freeText />,
      ]}
    </TestChat>,
  );
  await tap('その他');
  await tap('OK');
  expect(onSubmit).toHaveBeenLastCalledWith(choice(1), 0);
  await tap('その他');
  expect(screen.getByLabelText('OK').getAttribute('aria-disabled')).toBe('true');
  await userEvent.type(screen.getByRole('textbox'), '腰痛');
  await tap('OK');
  expect(onSubmit).toHaveBeenLastCalledWith({ ...choice(1), freeText: '腰痛' }, 1);
});

test('an option that is marked counts, whether or not its details are', async () => {
  const onSubmit = jest.fn();
  const unwell = { id: 1, title: 'のど', sub_answers: [{ id: 11, title: '痛い' }] };
  const card = (chat: ChatAnswerProps) => <ChatChoiceListAnswer {...chat} choices={[unwell]} freeText />;
  show(<TestChat onSubmit={onSubmit}>{[card, (chat) => card(chat)]}</TestChat>);
  await tap('のど');
  await userEvent.type(screen.getByRole('textbox'), '今朝から');
  await tap('OK');
  const marked = { ...noAnswer, choices: [{ id: 1, title: 'のど' }] };
  expect(onSubmit).toHaveBeenLastCalledWith({ ...marked, freeText: '今朝から' }, 0);
  await tap('のど');
  await tap('痛い');
  await tap('OK');
  expect(onSubmit).toHaveBeenLastCalledWith({ ...noAnswer, choices: [unwell] }, 1);
});

test('where only the last answer can be changed, the next question waits for the change', async () => {
  const onSubmit = jest.fn();
  const card = (chat: ChatAnswerProps) => <ChatChoiceListAnswer {...chat} choices={options} />;
  show(
    <TestChat answers={[choice(0)]} changes="last" onSubmit={onSubmit}>
      {[card, (chat) => card(chat)]}
    </TestChat>,
  );
  await tap('編集');
  await userEvent.click(screen.getByRole('radio', { name: 'その他' }));
  await userEvent.click(screen.getByRole('button', { name: 'OK' }));
  expect(onSubmit).toHaveBeenLastCalledWith(choice(1), 0);
  expect(screen.getByRole('button', { name: 'OK' }).getAttribute('aria-disabled')).toBe('true');
});
