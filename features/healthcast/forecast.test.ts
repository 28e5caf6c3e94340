import { renderHook, waitFor } from '@testing-library/react';
import { reverseGeocodeAsync } from '@/app/helpers/geocoding';
import { rankDiseases } from './ranking';
import { chartScript, latestShare } from './schoolFever';
import { findPrefecture, usePrefectureName } from './useForecast';

jest.mock('@/app/helpers/geocoding');

test('the diseases with the most reports lead, each with its trend', () => {
  const ranked = rankDiseases({ 3: 5, 1: 5, 33: 9, 7: 2 }, { 3: 5, 1: 6, 33: 8, 2: 0 });
  expect(ranked.map(({ id, count, trend }) => [id, count, trend])).toEqual([
    [33, 9, 'arrowUp'],
    [1, 5, 'arrowDown'],
    [3, 5, 'arrowForward'],
    [7, 2, 'arrowUp'],
    // None today, and none is not the 0 of the day before.
    [2, undefined, 'arrowDown'],
    [4, undefined, 'arrowForward'],
    [5, undefined, 'arrowForward'],
  ]);
  expect(rankDiseases().map(({ id }) => id)).toEqual([1, 2, 3, 4, 5, 6, 7]);
});

const school = (...percentages: (number | string)[]) => ({
  city_name: '世田谷区',
  daily_temperature_average: percentages.map((percentage, index) => ({
    temperature_date: `2026-01-0${index + 1}`,
    percentage,
  })),
});

test.each([
  [[3.0, 2.5], { text: '↓ -0.5％', color: 'green' }],
  [['2.5', 2.5], { text: '0％', color: 'blue' }],
  [[2.0, '2.25'], { text: '↑ 0.25％', color: 'yellow' }],
  [[2.0, '-'], { text: '', color: 'red' }],
  [[2.0], undefined],
])('the change of %j', (percentages, trend) => {
  expect(latestShare(school(...percentages)).trend).toEqual(trend);
});

test('the chart draws its days, and nothing that the server sends runs in it', () => {
  const hostile = "1); alert('x'); (";
  const script = chartScript(school(1.5, hostile, '2'));
  const draw = jest.fn();
  const alert = jest.fn();
  const page = { getElementById: () => ({ getContext: () => 'canvas' }) };
  new Function('Chart', 'document', 'alert', script)(draw, page, alert);
  expect(alert).not.toHaveBeenCalled();
  const [canvas, { data }] = draw.mock.calls[0];
  expect([canvas, data.labels, data.datasets[0].data]).toEqual([
    'canvas',
    ['01/01', '', '01/03'],
    [1.5, null, 2],
  ]);
});

test.each([
  ['東京都', 13],
  ['TOKYO', 13],
  ['Osaka', undefined],
  ['', undefined],
])('the prefecture named "%s"', (name, id) => {
  const prefectures = [
    { id: 12, local_name: '千葉県' },
    { id: 13, local_name: '東京都', global_name: 'Tokyo' },
  ];
  expect(findPrefecture(prefectures, name)?.id).toBe(id);
});

test('whoever has gone a little further keeps their prefecture while the maps service fails', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  const find = jest.mocked(reverseGeocodeAsync).mockResolvedValueOnce([{ region: 'Tokyo' }]);
  const { result, rerender } = renderHook(usePrefectureName, {
    initialProps: { latitude: 35.64, longitude: 139.67 },
  });
  await waitFor(() => expect(result.current).toBe('Tokyo'));
  find.mockRejectedValue(new Error('offline'));
  rerender({ latitude: 35.65, longitude: 139.67 });
  await waitFor(() => expect(console.debug).toHaveBeenCalled());
  expect(result.current).toBe('Tokyo');
});
