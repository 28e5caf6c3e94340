import { todayInJapan } from './dates';
import { hasBegun, inJapan, japaneseClock, momentOfClock } from './japanTime';

test.each([
  ['2026-07-01T14:30:00+09:00', '2026-07-01T14:30:00'],
  ['2026-06-30T15:00:00Z', '2026-07-01T00:00:00'],
  // No offset: the server means Japanese time.
  ['2026-07-01 14:30', '2026-07-01T14:30:00'],
  ['2026-07-01', '2026-07-01T00:00:00'],
])('%s is %s in Japan', (moment, clock) => {
  expect(japaneseClock(moment)).toBe(clock);
  expect(inJapan(new Date(momentOfClock(clock))).format('YYYY-MM-DDTHH:mm:ss')).toBe(clock);
});

test("a time has begun by Japan's clock", () => {
  jest.useFakeTimers({ now: new Date('2026-06-30T15:05:00Z') });
  expect(todayInJapan()).toBe('2026-07-01');
  expect(hasBegun('2026-07-01', '0:05')).toBe(true);
  expect(hasBegun('2026-07-01', '00:30')).toBe(false);
  expect(hasBegun('2026-06-30', '23:30')).toBe(true);
});

test.each([
  ['9:00 - 9:30', true],
  [' 9:00', true],
  ['10：00～10：30', true],
  ['10時00分', true],
  ['09:00 AM', true],
  ['13:00～13:30', false],
  ['01:00 PM - 01:30 PM', false],
  ['(午後) 1:00', false],
  ['午後の部', false],
])('at 10:05 "%s" has begun: %s', (time, isBegun) => {
  jest.useFakeTimers({ now: new Date('2026-07-01T10:05:00+09:00') });
  expect(hasBegun('2026-07-01', time)).toBe(isBegun);
  expect(hasBegun('2026-06-30', time)).toBe(true);
});
