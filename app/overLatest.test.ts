import { overLatest } from './overLatest';

const egg = { id: 1, name: '卵' };
const penicillin = { id: 2, name: 'ペニシリン' };
const milk = { id: 3, name: '牛乳' };
const asthma = (current_situation: string, id = 1) => ({ id, dis_name: '気管支喘息', current_situation });
const gout = (id: number) => ({ id, dis_name: '痛風' });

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
    [asthma('a', 1), gout(2)],
    [gout(2)],
    [asthma('a', 8), gout(9)],
    [gout(9)],
  ],
  ['a list whose first save lost its answer', [], [gout(2)], [gout(9)], [gout(2)]],
  ['a list that was unknown', undefined, [milk], [egg], [egg, milk]],
  ['a list that the server leaves out', [egg], [egg], undefined, undefined],
])('%s', (_case, began, edited, latest, sent) => {
  const { field } = overLatest([{ field: began }], { field: edited }, { field: latest });
  expect(field).toEqual(sent);
});

test.each<[string, began: unknown, sent: unknown, edited: unknown, latest: unknown, saved: unknown]>([
  ['corrected back', 122, 212, 122, 212, 122],
  ['corrected back, though it never arrived', 122, 212, 122, 122, 122],
  ['left as it was sent, changed elsewhere since', 122, 212, 212, 180, 212],
  ['untouched, changed elsewhere', 122, 122, 122, 180, 180],
  ['an entry that was added and is taken back', [egg], [egg, milk], [egg], [egg, milk], [egg]],
  ['an entry from elsewhere', [egg], [egg], [egg], [egg, milk], [egg, milk]],
  ['an illness that is taken back', [], [gout(0)], [], [{ ...gout(7), updated_at: '2026-01-01' }], []],
  [
    'an illness corrected once more',
    [asthma('a')],
    [asthma('b')],
    [asthma('c')],
    [asthma('b', 7)],
    [asthma('c')],
  ],
])('after a save without an answer: %s', (_case, began, sent, edited, latest, saved) => {
  const [one, two, three, four] = [began, sent, edited, latest].map((field) => ({ field }));
  expect(overLatest([one!, two!], three!, four!).field).toEqual(saved);
});

test('a height whose first correction arrived without an answer, and whose second never did, is corrected back', () => {
  const [began, first, second] = [122, 212, 213].map((height) => ({ height }));
  expect(overLatest([began!, first!, second!], began!, first!)).toEqual(began);
});

test('two times of the same illness stay two, whichever of them another phone has put first', () => {
  const flu = (year: number, current_situation: string) => ({
    dis_name: 'インフルエンザ',
    year,
    current_situation,
  });
  const began = { illnesses: [flu(2022, '治った'), flu(2025, '治療中')] };
  const edited = { illnesses: [flu(2022, '治っていない'), flu(2025, '治療中')] };
  const latest = { illnesses: [flu(2025, '治った'), flu(2022, '治った')] };
  expect(overLatest([began], edited, latest).illnesses).toEqual([
    flu(2025, '治った'),
    flu(2022, '治っていない'),
  ]);
});

test('an entry that was corrected in both places stands once, and another choice of the same name counts', () => {
  const { field } = overLatest(
    [{ field: [asthma('a')] }],
    { field: [asthma('b')] },
    { field: [asthma('c', 9)] },
  );
  expect(field).toEqual([asthma('b')]);
  const [employee, official] = [14, 23].map((id) => ({ work: { id, name: 'その他' } }));
  expect(overLatest([employee!], official!, employee!)).toEqual(official);
});

test('an address that was corrected here is not mixed with another one from elsewhere', () => {
  const tokyo = { city: '東京都', street: '1-1', height: 170 };
  const osaka = { city: '大阪府', street: '3-1', height: 172 };
  const saved = (edited: typeof tokyo) => overLatest([tokyo], edited, osaka, [['city', 'street']]);
  expect(saved({ ...tokyo, street: '1-2' })).toEqual({ city: '東京都', street: '1-2', height: 172 });
  expect(saved(tokyo)).toEqual(osaka);
});
