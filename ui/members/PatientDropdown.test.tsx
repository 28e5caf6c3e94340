import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type { ComponentType } from 'react';
import { navigationRef } from '@/app/navigation';
import { PatientContext } from '@/app/stores/patients';
import { PatientDropdown } from './PatientDropdown';
import { PatientSelectModal } from './PatientSelectModal';

const Stack = createStackNavigator<Record<string, object | undefined>>();

test('the row opens the list of members and tells its screen each choice', async () => {
  const onSelected = jest.fn();
  const patients = [
    { id: 101, last_name: '山田', first_name: '太郎' },
    { id: 102, last_name: '山田', first_name: '花子' },
  ];
  const modal = { title: '利用者を選択', description: '記録を表示する方を選んでください。' };
  render(
    <PatientContext value={{ state: { patients }, dispatch: () => {} }}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
          <Stack.Screen name="Records">
            {() => <PatientDropdown modal={modal} onSelected={onSelected} />}
          </Stack.Screen>
          <Stack.Screen name="PatientSelectModal" component={PatientSelectModal as ComponentType} />
        </Stack.Navigator>
      </NavigationContainer>
    </PatientContext>,
  );
  const press = async (name: string) => userEvent.click(await screen.findByRole('button', { name }));
  await press('選択してください');
  await screen.findByText(modal.title);
  await press('Close');
  expect(onSelected).not.toHaveBeenCalled();
  for (const name of ['山田 花子', '山田 太郎']) {
    await press('選択してください');
    await press(name);
  }
  expect(onSelected.mock.calls).toEqual([[102], [101]]);
});
