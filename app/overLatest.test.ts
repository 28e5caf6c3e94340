import { overLatest } from './overLatest';

const egg = { id: 1, name: '卵' };
const penicillin = { id: 2, name: 'ペニシリン' };
const milk = { id: 3, name: '牛乳' };

test.each<[string, began: unknown, edited: unknown, latest: unknown, sent: unknown]>([
  ['untouched, changed elsewhere', 170, 170, 172, 172],
  ['untouched, cleared elsewhere', 'a', 'a', undefined, undefined],
  ['typed and erased again, filled in elsewhere', undefined, '', '1-2-3', '1-2-3'],
  ['changed here', 'a', 'b', 'a', 'b'],
  ['changed in both places', 'a', 'b', 'c', 'b'],
  ['cleared here', 'a', '', 'a', ''],
  ['a list that grew elsewhere', [egg], [egg], [egg, penicillin], [egg, penicillin]],
  ['a list that grew in both places', [egg], [egg, milk], [egg, penicillin], [egg, penicillin, milk]],
  ['a list that grew here and shrank elsewhere', [egg], [egg, milk], [], [milk]],
  ['a list that shrank here and grew elsewhere', [egg], [], [egg, penicillin], [penicillin]],
  ['an entry that was corrected here', [egg], [milk], [egg, penicillin], [penicillin, milk]],
  [
    'entries that the server has numbered anew',
    [egg, milk],
    [milk],
    [
      { ...egg, id: 8 },
      { ...milk, id: 9 },
    ],
    [milk],
  ],
  ['a list whose first save lost its answer', [], [milk], [{ ...milk, id: 9 }], [milk]],
  ['a list that was unknown', undefined, [milk], [egg], [egg, milk]],
  ['a list that the server leaves out', [egg], [egg], undefined, undefined],
])('%s', (_case, began, edited, latest, sent) => {
  const { field } = overLatest({ field: began }, { field: edited }, { field: latest });
  const names = (value: unknown) => (Array.isArray(value) ? value.map(({ name }) => name) : value);
  expect(names(field)).toEqual(names(sent));
});

test('an address that was corrected here is not mixed with another one from elsewhere', () => {
  const tokyo = { city: '東京都', street: '1-1', height: 170 };
  const osaka = { city: '大阪府', street: '3-1', height: 172 };
  const saved = (edited: typeof tokyo) => overLatest(tokyo, edited, osaka, [['city', 'street']]);
  expect(saved({ ...tokyo, street: '1-2' })).toEqual({ city: '東京都', street: '1-2', height: 172 });
  expect(saved(tokyo)).toEqual(osaka);
});
