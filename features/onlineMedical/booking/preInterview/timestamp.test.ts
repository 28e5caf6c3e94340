import { timestampText, timestampWheel, toTimestamp, withPick, type Place } from './timestamp';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-05-17T00:20:00+09:00') }));
afterEach(() => jest.useRealTimers());

test.each<[string, string, [Place, string][], string]>([
  ['begins with the present hour', '', [], '2024-05-17T00:00:00+09:00'],
  ['takes up the stored one', '2023-01-31T14:00:00+09:00', [], '2023-01-31T14:00:00+09:00'],
  ['keeps to the days of a month', '2023-01-31T14:00:00+09:00', [[1, '02']], '2023-02-28T14:00:00+09:00'],
  ['knows no day to come', '2024-05-10T14:00:00+09:00', [[2, '18']], '2024-05-17T14:00:00+09:00'],
  ['takes a later hour of today', '', [[3, '23:00']], '2024-05-17T23:00:00+09:00'],
])('a time %s', (_, stored, picks, text) => {
  const picked = picks.reduce((time, pick) => withPick(time, ...pick), toTimestamp(stored));
  expect(timestampText(picked)).toBe(text);
});

test('each wheel opens at the held part, the one for the hours at 13:00 when it lacks that', () => {
  const time = toTimestamp('');
  const starts = ([0, 1, 2, 3] as const).map((place) => timestampWheel(time, place).defaultValue?.value);
  expect(starts).toEqual(['2024', '05', '17', '13:00']);
});
