import { isOpenNow } from './isOpenNow';

test.each([
  ['09:00:00', '18:00:00', { '08:59': false, '09:00': true, '18:00': true, '18:01': false }],
  ['9:30', '18:00', { '09:29': false, '09:30': true }],
  ['22:00:00', '06:00:00', { '21:59': false, '23:00': true, '05:00': true, '06:01': false }],
  ['-', '18:00:00', { '12:00': false }],
  ['09:00:00', '-', { '08:59': false, '23:59': true }],
])('%s to %s', (start, end, expected) => {
  for (const [time, open] of Object.entries(expected)) {
    expect([time, isOpenNow(start, end, new Date(`2023-05-10T${time}:30+09:00`))]).toEqual([time, open]);
  }
});
