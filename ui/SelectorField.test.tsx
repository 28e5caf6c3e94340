import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { navigationRef } from '@/app/navigation';
import { storeLanguage } from '@/i18n/language';
import { kv } from '@/platform/kv';
import { SelectorField, type SelectorFieldProps } from './SelectorField';

const pickers = ['DatePickerModal', 'DateTimePickerModal', 'SelectorModal', 'OrganizationQrModal', 'Member'];
const Stack = createStackNavigator();

function showField(props: Partial<SelectorFieldProps>) {
  const Form = () => <SelectorField label="性別**" paramKey="answer" testID="field" {...props} />;
  const Picker = () => <Text>picker</Text>;
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Form" component={Form} />
        {pickers.map((name) => (
          <Stack.Screen key={name} name={name} component={Picker} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

beforeAll(() => storeLanguage('ja'));

const items = ['かぜ', 'ぜんそく', 'アレルギー'].map((label, index) => ({ label, value: String(index) }));
const maximumDate = new Date(2026, 0, 1);

test.each([
  [
    'DatePickerModal',
    { mode: 'date', value: '2020-03-05', maximumDate },
    { defaultValue: '2020-03-05', maximumDate: maximumDate.toISOString() },
  ],
  ['DateTimePickerModal', { mode: 'datetime', minimumDate: '2026-01-01' }, { minimumDate: '2026-01-01' }],
  [
    'SelectorModal',
    { mode: 'multiple', items, value: [items[1]!] },
    { items, mode: 'multiple', defaultValue: [items[1]] },
  ],
] as const)('%s is told what to ask and where to answer', (name, props, params) => {
  showField(props);
  const backTo = navigationRef.getCurrentRoute()?.key;
  fireEvent.click(screen.getByTestId('field'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name,
    params: { title: '性別*を選択', paramKey: 'answer', backTo, ...params },
  });
});

test('a member of no school is asked for a code, which leads back to where the owner says', async () => {
  showField({ mode: 'schoolQr', backTo: 'owner' });
  fireEvent.click(screen.getByTestId('field'));
  await waitFor(() =>
    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: 'Member',
      params: { screen: 'SchoolQrModal', params: { paramKey: 'answer', backTo: 'owner' } },
    }),
  );
});

test('the box shows what fits, and dates as the chosen language writes them', async () => {
  await kv.set('defaultLanguage', 'pt');
  showField({ mode: 'multiple', value: items });
  expect(screen.getByTestId('field').textContent).toBe('かぜ、ぜんそく ...');
  showField({ mode: 'date', value: '2020-03-05' });
  expect(await screen.findByText('5 mar 2020')).toBeTruthy();
});
