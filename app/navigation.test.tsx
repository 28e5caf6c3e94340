import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, waitFor } from '@testing-library/react';
import {
  answerOpener,
  navigationRef,
  openRoute,
  replaceRoute,
  returnToRoute,
  type ScreenProps,
} from './navigation';
import { holdUnsaved } from './unsaved';

const Stack = createStackNavigator();
const Empty = () => null;

let form: ScreenProps<'MedicalRecord/StressCheckRecord'>['route'];
function Form({ route }: ScreenProps<'MedicalRecord/StressCheckRecord'>) {
  form = route;
  return null;
}

const Records = () => (
  <Stack.Navigator>
    <Stack.Screen name="StressCheckRecordList" component={Empty} />
    <Stack.Screen name="StressCheckRecord" component={Form as typeof Empty} />
    <Stack.Screen name="CouponDetail" component={Empty} />
  </Stack.Navigator>
);

const Consultation = () => (
  <Stack.Navigator>
    <Stack.Screen name="PatientSelect" component={Empty} />
    <Stack.Screen name="CouponDetail" component={Empty} />
  </Stack.Navigator>
);

const current = () => navigationRef.getCurrentRoute()?.name;

beforeEach(() => {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Tab" component={Empty} />
        <Stack.Screen name="MedicalRecord" component={Records} />
        <Stack.Screen name="Consultation" component={Consultation} />
        <Stack.Screen name="SelectorModal" component={Empty} />
        <Stack.Screen name="DatePickerModal" component={Empty} />
        <Stack.Screen name="Member" component={Empty} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a picker answers a form inside another navigator, which keeps its other parameters', async () => {
  act(() => openRoute('MedicalRecord/StressCheckRecord', { lang: 'ja', sectionType: 'A' }));
  await waitFor(() => expect(current()).toBe('StressCheckRecord'));

  act(() => openRoute('MedicalRecord/StressCheckRecordList'));
  act(() => openRoute('SelectorModal', { paramKey: 'lang', backTo: form.key, items: [] }));
  expect(current()).toBe('SelectorModal');
  act(() => answerOpener(form.key, { lang: 'en' }));
  expect(current()).toBe('StressCheckRecord');
  expect(form.params).toEqual({ lang: 'en', sectionType: 'A' });

  act(() => openRoute('SelectorModal', { paramKey: 'lang', backTo: form.key, items: [] }));
  act(() => openRoute('MedicalRecord'));
  expect(current()).toBe('StressCheckRecord');
  expect(form.params).toEqual({ lang: 'en', sectionType: 'A' });
});

test('leads back to an open screen in another stack, and takes the place of the current one otherwise', async () => {
  act(() => openRoute('MedicalRecord/StressCheckRecord', { lang: 'ja', sectionType: 'A' }));
  await waitFor(() => expect(current()).toBe('StressCheckRecord'));
  act(() => openRoute('SelectorModal', { paramKey: 'lang', backTo: '', items: [] }));
  act(() => returnToRoute('MedicalRecord/StressCheckRecord', { lang: 'en' }));
  expect(current()).toBe('StressCheckRecord');
  expect(form.params).toEqual({ lang: 'en', sectionType: 'A' });

  act(() => returnToRoute('MedicalRecord/StressCheckRecordList'));
  expect(current()).toBe('StressCheckRecordList');
  act(() => openRoute('MedicalRecord/StressCheckRecord', {}));
  act(() => openRoute('SelectorModal', { paramKey: 'lang', backTo: '', items: [] }));
  act(() => returnToRoute('DatePickerModal', {}));
  expect(current()).toBe('DatePickerModal');
  act(() => navigationRef.goBack());
  expect(current()).toBe('StressCheckRecord');
});

test('opens a screen from any place, and in the stack in sight when that shows it as well', async () => {
  const coupon = { id: 1, coupon_code: '', discount_amount: 1, end_time: '' };
  const places = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
  act(() => openRoute('MedicalRecord/StressCheckRecord', {}));
  await waitFor(() => expect(current()).toBe('StressCheckRecord'));
  act(() => openRoute('Consultation/CouponDetail', { coupon }));
  expect(current()).toBe('CouponDetail');
  expect(places()).toEqual(['Tab', 'MedicalRecord']);

  act(() => replaceRoute('Consultation/PatientSelect'));
  await waitFor(() => expect(current()).toBe('PatientSelect'));
  expect(places()).toEqual(['Tab', 'Consultation']);
});

test('nothing closes what lies below but the way home, which stops where something is written', async () => {
  const places = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
  const write = () => holdUnsaved(navigationRef.getRootState()!.routes.at(-1)!.key);
  act(() => openRoute('Member'));
  const settle = write();
  act(() => openRoute('Consultation', {}));
  act(() => openRoute('MedicalRecord'));
  act(() => openRoute('Consultation', {}));
  act(() => openRoute('MedicalRecord'));
  act(() => openRoute('Member'));
  const above = ['Consultation', 'MedicalRecord', 'Consultation', 'MedicalRecord', 'Member'];
  expect(places()).toEqual(['Tab', 'Member', ...above]);

  act(() => openRoute('Tab'));
  expect(places()).toEqual(['Tab', 'Member']);
  settle();
  act(() => openRoute('Consultation', {}));
  act(() => openRoute('Tab'));
  expect(places()).toEqual(['Tab']);

  act(() => openRoute('MedicalRecord/StressCheckRecord', {}));
  const sent = write();
  act(() => openRoute('DatePickerModal', { paramKey: '', backTo: '' }));
  act(() => openRoute('MedicalRecord/StressCheckRecordList'));
  expect(places()).toEqual(['Tab', 'MedicalRecord', 'DatePickerModal', 'MedicalRecord']);
  sent();
});
