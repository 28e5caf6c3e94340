import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { AlertHost } from '@/platform/alert';
import { navigationRef as navigation } from './navigation';
import { hasUnsaved } from './unsaved';
import { useBusy } from './useBusy';
import { leaveSettled, useUnsavedQuestion } from './useUnsavedQuestion';

const Stack = createStackNavigator<Record<string, undefined>>();

let answerAs: (outcome: void | Promise<never>) => void;
const post = () => new Promise<void>((resolve) => (answerAs = resolve));

function Form() {
  const [isSending, run] = useBusy();
  useUnsavedQuestion(true, isSending);
  // A page may hold several forms, each of which saves itself.
  useUnsavedQuestion(true, isSending);
  return <button onClick={() => void run(post, navigation.goBack)}>Send</button>;
}

/** Of its two forms the first can be saved. */
function Forms() {
  const [isSaved, setSaved] = useState(false);
  const [isSending, run] = useBusy();
  useUnsavedQuestion(!isSaved, isSending);
  useUnsavedQuestion(true);
  return <button onClick={() => void run(() => post().then(() => setSaved(true)))}>Save</button>;
}
const Inner = () => (
  <Stack.Navigator>
    <Stack.Screen name="Form">{() => <Form />}</Stack.Screen>
  </Stack.Navigator>
);

const routes = () => navigation.getRootState()!.routes;
const goHome = () => act(() => navigation.dispatch(StackActions.popToTop()));
const answer = (name: string) => act(async () => screen.getByRole('button', { name }).click());
const question = () => screen.queryByRole('alertdialog');

beforeEach(() => {
  render(
    <>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Notice">{() => null}</Stack.Screen>
          <Stack.Screen name="Flow" component={Inner} />
          <Stack.Screen name="Forms" component={Forms} />
        </Stack.Navigator>
      </NavigationContainer>
      <AlertHost />
    </>,
  );
  act(() => navigation.dispatch(StackActions.push('Flow')));
});

test('one question stands before all that a way out would drop', async () => {
  act(() => navigation.dispatch(StackActions.push('Flow')));
  expect(routes().map((route) => hasUnsaved(route))).toEqual([false, true, true]);

  goHome();
  await answer('Stay');
  expect(question()).toBeNull();
  expect(routes()).toHaveLength(3);

  goHome();
  await answer('Leave');
  expect(question()).toBeNull();
  expect(routes()).toHaveLength(1);
  expect(hasUnsaved()).toBe(false);
});

test('an answer closes nothing that has opened since the question, such as a tapped notice', async () => {
  act(() => navigation.goBack());
  act(() => navigation.dispatch(StackActions.push('Notice')));
  await answer('Leave');
  expect(routes().map(({ name }) => name)).toEqual(['Home', 'Flow', 'Notice']);
});

test('what is being sent holds its screen until the outcome, and the second way out asks', async () => {
  const send = async () => {
    act(() => navigation.dispatch(StackActions.push('Flow')));
    await act(async () => screen.getAllByText('Send').at(-1)!.click());
    act(() => navigation.goBack());
    expect(question()).toBeNull();
    expect(routes()).toHaveLength(3);
  };
  await send();
  await act(async () => answerAs(Promise.reject(new Error('No network'))));
  expect(routes()).toHaveLength(3);
  await answer('OK');
  act(() => navigation.goBack());
  await answer('Leave');
  expect(routes()).toHaveLength(2);

  await send();
  await act(async () => answerAs());
  expect(question()).toBeNull();
  expect(routes()).toHaveLength(2);

  await send();
  act(() => navigation.goBack());
  expect(question()?.textContent).toContain('Still being sent');
  await act(async () => answerAs());
  // The form is gone by now: the answer must close nothing else.
  await answer('Leave');
  expect(routes()).toHaveLength(2);
});

test('whoever waits for one form of a page is asked about the other', async () => {
  act(() => navigation.dispatch(StackActions.push('Forms')));
  await act(async () => screen.getByText('Save').click());
  act(() => navigation.goBack());
  expect(question()).toBeNull();
  await act(async () => answerAs());
  expect(routes()).toHaveLength(3);
  await answer('Leave');
  expect(routes()).toHaveLength(2);
});

test('what has been sent is left without a question', () => {
  act(() => leaveSettled(() => navigation.dispatch(StackActions.popToTop())));
  expect(question()).toBeNull();
  expect(routes()).toHaveLength(1);
});
