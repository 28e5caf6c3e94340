import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react';
import {
  answerOpener,
  navigationRef,
  openNested,
  openRoute,
  returnToRoute,
  type ScreenProps,
} from './navigation';

declare module '@/app/routes' {
  interface Routes {
    TestForm: { size?: string; colour?: string } | undefined;
    TestHelp: undefined;
  }
}

const Stack = createStackNavigator();
const Empty = () => null;

let form: ScreenProps<'TestForm'>['route'];
function TestForm({ route }: ScreenProps<'TestForm'>) {
  form = route;
  return null;
}

const Profile = () => (
  <Stack.Navigator>
    <Stack.Screen name="TestHelp" component={Empty} />
    <Stack.Screen name="TestForm" component={TestForm as typeof Empty} />
  </Stack.Navigator>
);

const current = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Tab" component={Empty} />
        <Stack.Screen name="Profile" component={Profile} />
        <Stack.Screen name="SelectorModal" component={Empty} />
        <Stack.Screen name="DatePickerModal" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a picker answers a form inside another navigator, which keeps its other parameters', async () => {
  act(() => openNested('Profile', 'TestForm', { size: 'm', colour: 'red' }));
  await waitFor(() => expect(current()).toBe('TestForm'));

  act(() => openRoute('TestHelp'));
  act(() => openRoute('SelectorModal', { paramKey: 'size', backTo: form.key, items: [] }));
  expect(current()).toBe('SelectorModal');
  act(() => answerOpener(form.key, { size: 'l' }));
  expect(current()).toBe('TestForm');
  expect(form.params).toEqual({ size: 'l', colour: 'red' });

  act(() => openRoute('SelectorModal', { paramKey: 'size', backTo: form.key, items: [] }));
  act(() => openRoute('Profile'));
  expect(current()).toBe('TestForm');
  expect(form.params).toEqual({ size: 'l', colour: 'red' });
});

test('leads back to an open screen in another stack, and takes the place of the current one otherwise', async () => {
  act(() => openNested('Profile', 'TestForm', { size: 'm', colour: 'red' }));
  await waitFor(() => expect(current()).toBe('TestForm'));
  act(() => openRoute('SelectorModal', { paramKey: 'size', backTo: '', items: [] }));
  act(() => returnToRoute('TestForm', { size: 'l' }));
  expect(current()).toBe('TestForm');
  expect(form.params).toEqual({ size: 'l', colour: 'red' });

  act(() => returnToRoute('TestHelp'));
  expect(current()).toBe('TestHelp');
  act(() => openRoute('TestForm', {}));
  act(() => openRoute('SelectorModal', { paramKey: 'size', backTo: '', items: [] }));
  act(() => returnToRoute('DatePickerModal', {}));
  expect(current()).toBe('DatePickerModal');
  act(() => navigationRef.goBack());
  expect(current()).toBe('TestForm');
});
