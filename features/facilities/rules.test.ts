import { drugstoreItem, hospitalItem, hoursText, isOpen, mapLink } from '@/app/facility';
import { setLookup } from '@/i18n/IMLocalized';
import { device } from '@/platform/device';
import { convertQueryCondition } from './conditions';
import { stopAfter, stopsIn, type Stop } from './sheetStops';

test.each<[from: Stop, by: number, to: Stop]>([
  ['close', -81, 'thumb'],
  ['close', -700, 'thumb'],
  ['close', 81, 'close'],
  ['thumb', 80, 'thumb'],
  ['thumb', 81, 'close'],
  ['thumb', -81, 'full'],
  ['full', -81, 'full'],
  ['full', 700, 'thumb'],
])('a sheet at "%s" that is dragged by %i goes to "%s"', (from, by, to) => {
  const stops = stopsIn(844);
  expect(stopAfter(from, stops[from] + by, stops)).toBe(to);
});

test('on a phone that lies on its side the sheet opens below the header', () => {
  const { full, thumb, close } = stopsIn(310);
  expect([close, thumb, full].sort((a, b) => a - b)).toEqual([full, thumb, close]);
});

test('the conditions read as they were chosen', () => {
  device.localeTag = 'ja-JP';
  setLookup(false);
  const items = (...labels: string[]) => labels.map((label) => ({ label, value: '1' }));
  const search = { specialties: items('内科', '眼科'), weekdays: items('月曜日'), hours: items('09:00') };
  expect(convertQueryCondition({ tab: 'hospital', ...search, hospital_type: '0' })).toBe(
    '診療科：内科、眼科\n営業日：月曜日\n時間：09:00\n検索タイプ：病院、クリニック',
  );
  expect(convertQueryCondition({ hospital_type: '2' })).toBe('検索タイプ：クリニック');
  expect(convertQueryCondition({ tab: 'drugstore', ...search, keyword: 'みどり' })).toBe(
    'キーワード：みどり',
  );
  expect(convertQueryCondition({ tab: 'hospital', specialties: [], keyword: '' })).toBe('');
});

test('a facility tells no more than its record holds', () => {
  const place = { lat: 35.65, lng: 139.67 };
  const clinic = { id: 1, hospital_name: '内科 A/B', ...place, businessday_start_time: '-' };
  const item = hospitalItem(clinic, null, [clinic]);
  expect(item).toMatchObject({ subtitle: '', distance: undefined, isPrivateDoctor: true });
  expect(isOpen(item)).toBeUndefined();
  expect(
    isOpen(drugstoreItem({ id: 1, drug_store_name: '薬局', address: '', ...place }, item)),
  ).toBeUndefined();
  expect(hoursText('09:00:00', '-')).toBe('-');
  expect(hoursText('09:00:00', '18:00:00')).toBe('09:00:00 ~18:00:00');
  expect(mapLink('内科 A/B')).toMatch(/\/maps\/search\/%E5%86%85%E7%A7%91%20A%2FB$/);
});
