import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import { AlertHost } from '@/platform/alert';
import { hasUnsaved } from './unsaved';
import { leaveSettled, useUnsavedQuestion } from './useUnsavedQuestion';

const Stack = createStackNavigator<Record<string, { isSending?: boolean } | undefined>>();

function Form({ isSending = false }) {
  useUnsavedQuestion(true, isSending);
  // A page may hold several forms, each of which saves itself.
  useUnsavedQuestion(true, isSending);
  return null;
}
const Inner = () => (
  <Stack.Navigator>
    <Stack.Screen name="Form">{() => <Form />}</Stack.Screen>
  </Stack.Navigator>
);

const navigation = createNavigationContainerRef<Record<string, { isSending?: boolean } | undefined>>();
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
          <Stack.Screen name="Flow" component={Inner} />
          <Stack.Screen name="Sent">{({ route }) => <Form {...route.params} />}</Stack.Screen>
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

test('what is being sent, or has been, is left without a question', () => {
  act(() => navigation.dispatch(StackActions.push('Sent', { isSending: true })));
  act(() => navigation.goBack());
  expect(routes()).toHaveLength(2);

  act(() => leaveSettled(() => navigation.dispatch(StackActions.popToTop())));
  expect(question()).toBeNull();
  expect(routes()).toHaveLength(1);
});
