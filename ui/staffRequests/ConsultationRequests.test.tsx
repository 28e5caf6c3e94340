import { act, render, screen } from '@testing-library/react';
import type { PatientModel } from '@/api/rails/patientModel';
import { ConsultationRequests } from './ConsultationRequests';

const pupil = {
  id: 1,
  company_detail: { is_consultation_request: true },
  consultation_request_setting: {
    teacher_exchange_flag: true,
    teacher_exchange_time_flag: true,
    teacher_exchange_days: '1',
    teacher_exchange_start_time: '09:00',
    teacher_exchange_end_time: '17:00',
  },
} as PatientModel;

test('whoever waits for the school to open can ask as soon as it does', () => {
  jest.useFakeTimers({ now: new Date('2026-12-28T08:59:30+09:00') });
  render(<ConsultationRequests patients={[pupil]} />);
  const isClosed = () => screen.getByRole('button').getAttribute('aria-disabled');
  expect(isClosed()).toBe('true');
  act(() => void jest.advanceTimersByTime(60_000));
  expect(isClosed()).toBeNull();
  jest.useRealTimers();
});
