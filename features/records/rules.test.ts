import { answerText } from './answerText';
import { isFullCheckDue } from './stress/isFullCheckDue';
import { averageTemperature, dayAtOffset, daysUpToToday } from './temperature/week';
import { temperatureBand, temperatureText } from './temperatureRules';

test.each([
  [37, '37.0', 'green'],
  [37.04, '37.0', 'yellow'],
  [37.5, '37.5', 'yellow'],
  [37.51, '37.5', 'red'],
])('%s°C reads %s in %s', (temperature, text, band) => {
  expect([temperatureText(temperature), temperatureBand(temperature)]).toEqual([text, band]);
});

test.each([
  ['Sore throat', null, 'Sore throat'],
  ['Runny nose, Sore throat', null, '・Runny nose\n・Sore throat'],
  [
    'Runny nose, Sore throat',
    'since noon, I think',
    '・Runny nose\n・Sore throat\nComment:since noon, I think',
  ],
  ['', 'a little tired', 'Comment : a little tired'],
])('the answer "%s" with the comment "%s"', (answer, additional_comment, text) => {
  expect(answerText({ answer, additional_comment }, 'Comment : ')).toBe(text);
});

test('a week is averaged over the readings of its own days', () => {
  const days = daysUpToToday(7, new Date('2024-06-08T23:59+09:00'));
  expect([days[0], days[6]]).toEqual(['2024-06-02', '2024-06-08']);
  const reading = (created_at: string, temperature: number) => ({
    created_at,
    temperature,
    temp_time: '08:00',
  });
  const outside = [reading('2024-06-01', 39), reading('2024-06-09', 39)];
  expect(averageTemperature([], days)).toBeUndefined();
  expect(averageTemperature(outside, days)).toBe('-');
  const inside = [reading('2024-06-02', 36.5), reading('2024-06-08', 36.6)];
  expect(averageTemperature([...outside, ...inside], days)).toBe('36.55');
});

test('the chart rests at the nearest day, halfway at the earlier one', () => {
  expect([-20, 25, 26, 900].map((offset) => dayAtOffset(offset, 50, 14))).toEqual([0, 0, 1, 14]);
});

test.each([
  ['2024-09-01', 1, false],
  ['2024-08-31', 1, true],
  ['2025-03-01', 2, true],
])('in March, after a check on %s of type %s, the full one is due: %s', (date, stress_check_type, isDue) => {
  const check = {
    id: 1,
    version: '',
    section_type: '',
    stress_check_language: 'jp',
    date,
    stress_check_type,
  };
  expect(isFullCheckDue([check], new Date(2025, 2, 15))).toBe(isDue);
});
