import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { navigationRef } from '@/app/navigation';
import { SchoolDeptProvider, useSchoolDept } from '@/app/stores/schoolDept';
import { storeLanguage } from '@/i18n/language';
import { CompanySelectorModal } from './CompanySelectorModal';
import { DatePickerModal } from './DatePickerModal';
import { DateTimePickerModal } from './DateTimePickerModal';
import { SelectorModal } from './SelectorModal';

beforeAll(() => storeLanguage('ja'));

type Params = Record<string, object | undefined>;
const Main = createStackNavigator<Params>();
const Inner = createStackNavigator<Params>();

const pickers = {
  SelectorModal,
  CompanySelectorModal,
  DatePickerModal,
  DateTimePickerModal,
} as unknown as Record<string, ComponentType>;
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
    <SchoolDeptProvider start={{ began: {} }}>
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
const fill = (field: string, value: string) => {
  fireEvent.change(screen.getByLabelText(field, { selector: 'input' }), { target: { value } });
  tap('OK');
};
const instant = (local: string) => new Date(local).toISOString().replace('.000', '');

const cases: [string, { paramKey: string; [param: string]: unknown }, () => void, unknown, unknown][] = [
  [
    'SelectorModal',
    { mode: 'single', paramKey: 'gender' },
    () => ['男性', '女性', '選択'].forEach(tap),
    [female],
    { gender: 1 },
  ],
  ['SelectorModal', { mode: 'single', paramKey: 'gender' }, () => tap('選択'), [], {}],
  [
    'SelectorModal',
    { mode: 'multiple', paramKey: 'genders', defaultValue: [{ label: 'x', value: '0' }, other] },
    () => ['女性', '男性', '選択'].forEach(tap),
    [other, female],
    null,
  ],
  [
    'CompanySelectorModal',
    { mode: 'company', paramKey: 'gender', defaultValue: [male] },
    () => ['女性', '選択'].forEach(tap),
    [female],
    null,
  ],
  [
    'DatePickerModal',
    { paramKey: 'birthday', defaultValue: '2001-02-03' },
    () => tap('OK'),
    '2001-02-03',
    { date_of_birth: '2001-02-03' },
  ],
  ['DatePickerModal', { paramKey: 'day' }, () => fill('日付', '2023-05-10'), '2023-05-10', null],
  [
    'DateTimePickerModal',
    { paramKey: 'dateTime' },
    () => {
      fill('日付', '2024-01-01');
      fill('時刻', '08:00');
    },
    instant('2024-01-01T08:00'),
    null,
  ],
  [
    'DateTimePickerModal',
    { paramKey: 'dateTime', maximumDate: '2024-01-01T07:30:00' },
    () => {
      fill('日付', '2024-01-01');
      fill('時刻', '08:00');
    },
    instant('2024-01-01T07:30'),
    null,
  ],
  // Doses were entered in another order than they were given.
  [
    'DateTimePickerModal',
    { paramKey: 'dateTime', minimumDate: '2024-02-01T10:00', maximumDate: '2024-01-01T10:00' },
    () => {
      fill('日付', '2024-01-01');
      fill('時刻', '08:00');
    },
    instant('2024-01-01T08:00'),
    null,
  ],
];

test.each(cases)(
  '%s %j answers into the parameters of its opener',
  (picker, params, choose, answer, member) => {
    openFromForm(picker, { items, ...params });
    choose();
    expect(shown('params')).toEqual({ kept: 1, [params.paramKey]: answer });
    expect(shown('member')).toEqual(member);
    expect(screen.queryByText('キャンセル')).toBeNull();
  },
);

test.each(Object.keys(pickers))('cancelling %s changes nothing', (picker) => {
  openFromForm(picker, { items, mode: 'single', paramKey: 'birthday' });
  tap('キャンセル');
  expect(shown('params')).toEqual({ kept: 1 });
  expect(shown('member')).toBeNull();
  expect(screen.queryByText('キャンセル')).toBeNull();
});
