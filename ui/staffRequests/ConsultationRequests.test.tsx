import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { ConsultationRequests } from './ConsultationRequests';

const pupil = {
  id: 1,
  last_name: '山田',
  first_name: '花子',
  company_detail: { is_consultation_request: true },
  consultation_request_setting: {
    teacher_exchange_flag: true,
    teacher_exchange_time_flag: true,
    teacher_exchange_days: '1',
    teacher_exchange_start_time: '09:00',
    teacher_exchange_end_time: '17:00',
    consultation_request_teachers: [{ id: 7, name: '青木 直樹' }],
  },
} as PatientModel;

const { Navigator, Screen } = createStackNavigator();

test("a request begins as soon as the school's hours do, and keeps its teachers when they end", async () => {
  jest.useFakeTimers({ now: new Date('2026-12-28T08:59:30+09:00') });
  const allowed = { data: { status: 1 } } as never;
  jest.spyOn(tavroRailsApi.consultation, 'getRequestConsultationValidate').mockResolvedValue(allowed);
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  render(
    <NavigationContainer>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="Home">{() => <ConsultationRequests patients={[pupil]} />}</Screen>
      </Navigator>
    </NavigationContainer>,
  );
  const isClosed = () => screen.getByRole('button').getAttribute('aria-disabled');
  expect(isClosed()).toBe('true');
  await pass(60_000);
  expect(isClosed()).toBeNull();

  jest.setSystemTime(new Date('2026-12-28T16:59:30+09:00'));
  for (const [role, name] of [
    ['button', 'I want to talk to my school teacher'],
    ['radio', '山田 花子'],
    ['button', 'Select'],
  ] as const) {
    fireEvent.click(screen.getByRole(role, { name }));
    await pass(2000);
  }
  screen.getByRole('checkbox', { name: '青木 直樹' });
  await pass(60_000);
  screen.getByRole('checkbox', { name: '青木 直樹' });
  jest.useRealTimers();
});
