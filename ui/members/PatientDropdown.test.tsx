import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { answerOpener, navigationRef } from '@/app/navigation';
import { PatientDropdown } from './PatientDropdown';

const Stack = createStackNavigator<Record<string, object | undefined>>();

test('the row opens the list of members and tells its screen each choice', async () => {
  const onSelected = jest.fn();
  const modal = { title: '利用者を選択', description: '記録を表示する方を選んでください。' };
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Records">
          {() => <PatientDropdown modal={modal} onSelected={onSelected} />}
        </Stack.Screen>
        <Stack.Screen name="PatientSelectModal">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  for (const patientId of [102, 101]) {
    await userEvent.click(screen.getByText('選択してください'));
    const { name, params } = navigationRef.getCurrentRoute()!;
    expect(name).toBe('PatientSelectModal');
    expect(params).toMatchObject({ ...modal, paramKey: 'patientId' });
    act(() => answerOpener((params as { backTo: string }).backTo, { patientId }));
  }
  expect(onSelected.mock.calls).toEqual([[102], [101]]);
});
