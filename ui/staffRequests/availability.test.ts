import { isOpen } from './availability';

const weekdays = '1,2,3,4,5';

// 2026-12-23 is a Wednesday.
test.each([
  ['no limit', { teacher_exchange_time_flag: false }, '2026-12-26T03:00', true],
  ['no days', { teacher_exchange_days: '' }, '2026-12-23T10:00', false],
  ['a working day', {}, '2026-12-23T10:00', true],
  ['its last second', {}, '2026-12-23T17:00', false],
  ['a Saturday', {}, '2026-12-26T10:00', false],
  ['a holiday, listed years ago', { holiday_dates: ['2019-12-23'] }, '2026-12-23T10:00', false],
  [
    'a holiday that counts',
    { holiday_dates: ['2026-12-23'], teacher_exchange_days: '7' },
    '2026-12-23T10:00',
    true,
  ],
  ['no hours', { teacher_exchange_start_time: '', teacher_exchange_end_time: '' }, '2026-12-23T10:00', false],
])('a school with %s is open: %j at %s, %s', (_, change, now, expected) => {
  jest.useFakeTimers({ now: new Date(`${now}+09:00`) });
  const setting = {
    teacher_exchange_time_flag: true,
    teacher_exchange_days: weekdays,
    teacher_exchange_start_time: '09:00',
    teacher_exchange_end_time: '17:00',
    ...change,
  };
  expect(isOpen(setting, 'teacher_exchange')).toBe(expected);
});
