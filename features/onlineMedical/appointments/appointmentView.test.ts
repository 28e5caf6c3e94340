import { appointmentView } from './appointmentView';

const appointment = { id: 12, date: '2024-05-01', start_time: '10:00', end_time: '10:30' };

test('an appointment is told with its weekday and the time to enter', () => {
  expect(appointmentView(appointment)).toMatchObject({
    date: '2024年5月1日 (水)',
    times: '10:00 - 10:30',
    entry: '09:50',
  });
  expect(appointmentView({ ...appointment, start_time: '00:05' }).entry).toBe('23:55');
  expect(appointmentView()).toMatchObject({ id: 0, date: '----------', entry: '--:--' });
});

test('it is time to enter from ten minutes before on', () => {
  jest.useFakeTimers({ now: new Date('2024-05-01T09:50:00+09:00') });
  const isTimeAt = (start_time: string) => appointmentView({ ...appointment, start_time }).isTimeToEnter;
  expect(['09:30', '10:00', '10:01'].map(isTimeAt)).toEqual([true, true, false]);
  jest.useRealTimers();
});

test.each([
  [true, 'https://clinic.example', { hasMyNumber: true, offersMyNumber: false, renewsInsurance: false }],
  [true, '', { hasMyNumber: false, offersMyNumber: false, renewsInsurance: false }],
  [false, 'https://clinic.example', { hasMyNumber: false, offersMyNumber: true, renewsInsurance: true }],
  [false, null, { hasMyNumber: false, offersMyNumber: false, renewsInsurance: true }],
  [
    undefined,
    'https://clinic.example',
    { hasMyNumber: false, offersMyNumber: false, renewsInsurance: false },
  ],
])('identity card %s at a clinic with the page "%s"', (is_mynumber, mynumber_url, expected) => {
  expect(appointmentView({ ...appointment, is_mynumber, mynumber_url })).toMatchObject(expected);
});
