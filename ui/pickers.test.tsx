import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { navigationRef } from '@/app/navigation';
import { SchoolDeptProvider, useSchoolDept } from '@/features/organisation/schoolDeptStore';
import { CompanySelectorModal } from '@/ui/CompanySelectorModal';
import { SelectorModal } from '@/ui/SelectorModal';

type Params = Record<string, object | undefined>;
const Main = createStackNavigator<Params>();
const Inner = createStackNavigator<Params>();

const pickers = { SelectorModal, CompanySelectorModal } as unknown as Record<string, ComponentType>;
const items = ['男性', '女性', '回答なし'].map((label, index) => ({ label, value: String(index) }));
const [male, female, other] = items;

/** A form two navigators deep, as the app's are, that shows its parameters and the member being edited. */
function openFromForm(picker: string, params: object) {
  const Form = ({ route }: { route: { key: string; params?: object } }) => (
    <>
      <Text testID="params">{JSON.stringify(route.params)}</Text>
      <Text testID="member">{JSON.stringify(useSchoolDept().state.tempPatient)}</Text>
      <Text onPress={() => navigationRef.navigate(picker, { ...params, backTo: route.key })}>open</Text>
    </>
  );
  const Feature = () => (
    <Inner.Navigator screenOptions={{ headerShown: false }}>
      <Inner.Screen name="Form" component={Form as ComponentType} initialParams={{ kept: 1 }} />
    </Inner.Navigator>
  );
  render(
    <SchoolDeptProvider>
      <NavigationContainer ref={navigationRef}>
        <Main.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Main.Screen name="Feature" component={Feature} />
          {Object.entries(pickers).map(([name, component]) => (
            <Main.Screen key={name} name={name} component={component} />
          ))}
        </Main.Navigator>
      </NavigationContainer>
    </SchoolDeptProvider>,
  );
  fireEvent.click(screen.getByText('open'));
}

const shown = (id: string) => JSON.parse(screen.getByTestId(id).textContent || 'null');
const tap = (text: string) => fireEvent.click(screen.getByText(text));

test.each([
  ['SelectorModal', { mode: 'single', paramKey: 'gender' }, ['男性', '女性'], [female], { gender: 1 }],
  ['SelectorModal', { mode: 'single', paramKey: 'gender' }, [], [], {}],
  [
    'SelectorModal',
    { mode: 'multiple', paramKey: 'genders', defaultValue: [{ label: 'x', value: '0' }, other] },
    ['女性', '男性'],
    [other, female],
    null,
  ],
  [
    'CompanySelectorModal',
    { mode: 'company', paramKey: 'gender', defaultValue: [male] },
    ['女性'],
    [female],
    null,
  ],
])('%s %j answers into the parameters of its opener', (picker, params, taps, answer, member) => {
  openFromForm(picker, { items, ...params });
  taps.forEach(tap);
  tap('選択');
  expect(shown('params')).toEqual({ kept: 1, [params.paramKey]: answer });
  expect(shown('member')).toEqual(member);
  expect(screen.queryByText('キャンセル')).toBeNull();
});

test.each(Object.keys(pickers))('cancelling %s changes nothing', (picker) => {
  openFromForm(picker, { items, mode: 'single', paramKey: 'gender' });
  if (picker === 'SelectorModal') tap('女性');
  tap('キャンセル');
  expect(shown('params')).toEqual({ kept: 1 });
  expect(shown('member')).toBeNull();
  expect(screen.queryByText('キャンセル')).toBeNull();
});
