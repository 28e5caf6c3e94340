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
