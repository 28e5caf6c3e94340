import { memberStatus } from './SuperCityMemberList';

const city = { id: 51, name: 'みどり市', min_age: 1, max_age: 74 };

test.each([
  ['the last day before the lowest age', '2022-06-02', '対象外'],
  ['the lowest age from today', '2022-06-01', '参加可能'],
  ['the highest age', '1948-06-02', '参加可能'],
  ['too old from today', '1948-06-01', '対象外'],
  ['no birth date', undefined, '対象外'],
])('%s', (_, date_of_birth, label) => {
  jest.useFakeTimers({ now: new Date(2023, 5, 1, 12) });
  expect(memberStatus({ id: 1, date_of_birth }, city).label).toBe(label);
  expect(memberStatus({ id: 1, date_of_birth }).label).toBe('対象外');
  expect(memberStatus({ id: 1, date_of_birth, super_city: city }).label).toBe('同意済み');
  jest.useRealTimers();
});
