import { formatDateTime, formatISODateTimeUTC, getDateAfter, getDaysCount, getYMDateTime } from './dates';
import { distanceMetres, kilometres } from './distance';
import { getAgeFromBirthday, localeDate, localeDateTime, localeMonthAndDay } from './localeDates';
import { abbreviateNumber, nFormatter } from './numbers';
import { isFreeConsultationBySuperCity, isTimeBetweenOpenDuration } from './openingHours';
import { dayAvailability, slotAvailability } from './slotAvailability';
import { digitsOf, plainText, withPoint } from './typed';

const march5 = new Date(2021, 2, 5, 9, 7, 3);

test.each<[unknown, unknown]>([
  [nFormatter(12345, 1), '1.2万'],
  [nFormatter(9999, 1), '9999'],
  [nFormatter(150000, 1), '15万'],
  [nFormatter(1e8, 1), '1億'],
  [nFormatter(0.5, 1), '0'],
  [nFormatter(undefined, 1), '0'],
  [abbreviateNumber(0), 0],
  [abbreviateNumber(-12345), '-12.3K'],
  [formatDateTime(march5, '{M}/{d} {MM}月{dd}日 {hh}:{mm} {dd}'), '3/5 03月05日 09:07 {dd}'],
  [formatISODateTimeUTC(new Date('2021-01-01T00:30:00+09:00')), '2020-12-31T15:30:00Z'],
  [getDateAfter(new Date(2021, 0, 31), 1), new Date(2021, 1, 1, 23, 59, 59)],
  [getDaysCount(new Date(2021, 0, 1, 12), new Date(2021, 0, 1, 6)), -1],
  [getYMDateTime(2021, 12), new Date(2022, 0, 1)],
  [localeDate(march5), '2021年03月05日'],
  [localeDate(undefined), ''],
  [localeDate(null, 'en'), ''],
  [kilometres(1249), '1.2'],
  [kilometres(1250), '1.3'],
  [kilometres(0), '0.0'],
  [slotAvailability(5, 10), 'open'],
  [slotAvailability(3, 5), 'filling'],
  [slotAvailability(4, 5), 'almostFull'],
  [slotAvailability(5, 5), 'full'],
  [slotAvailability(0, 0), 'full'],
  [
    dayAvailability([
      { date: '2099-03-05', slot_time: '10:00', reserved_slot: 1, max_slot_size: 1 },
      { date: '2099-03-06', slot_time: '10:00', reserved_slot: 0, max_slot_size: 0 },
      { date: '2099-03-05', slot_time: '11:00', reserved_slot: 0, max_slot_size: 9 },
      // It is over.
      { date: '2021-03-05', slot_time: '10:00', reserved_slot: 0, max_slot_size: 9 },
    ]),
    { '2099-03-05': 'open', '2099-03-06': 'full', '2021-03-05': 'full' },
  ],
])('%s', (actual, expected) => expect(actual).toEqual(expected));

test('distances follow the surface of the earth', () => {
  const tokyo = { latitude: 35.6812, longitude: 139.7671 };
  const osaka = { latitude: 34.6937, longitude: 135.5023 };
  expect(Math.round(distanceMetres(tokyo, osaka)! / 1000)).toBe(403);
  expect(distanceMetres(tokyo, { latitude: null, longitude: null })).toBeUndefined();
});

test.each([
  [digitsOf, '090-１２３４ 5678', '09012345678'],
  [digitsOf, '٠٨٠ ۱۲۳۴ ५६७८', '08012345678'],
  [plainText, ' ＨＩＫＡＲＩ０１　', 'HIKARI01'],
  [withPoint, '٧٢٫٥', '72.5'],
  [withPoint, '６２。５', '62.5'],
  [withPoint, '७२,५', '72.5'],
])('%p reads %s as it is meant', (read, typed, meant) => expect(read(typed)).toBe(meant));

test.each([
  ['ja', '2021/03/05 (金) 09:07', '03月05日'],
  ['en', '5 Mar 2021 (Fri) 09:07', '5 Mar'],
  ['vi', '5 tháng 3 2021 (T6) 09:07', '5 tháng 3'],
  ['hi', '5 मार्च 2021 (शुक्र) 09:07', '5 मार्च'],
  ['pt', '5 mar 2021 (sex) 09:07', '5 mar'],
  ['zh', '2021年3月5日 (周五) 09:07', '3月5日'],
  ['ar', '5 مارس 2021 (جمعة) 09:07', '5 مارس'],
  ['fr', '5 Mar 2021 (Fri) 09:07', '5 Mar'],
  [null, '2021/03/05 (金) 09:07', '03月05日'],
])('in %s nobody takes the day for the month: %s', (language, dateTime, day) => {
  expect([localeDateTime(march5, language), localeMonthAndDay(march5, language)]).toEqual([dateTime, day]);
});

describe('at a given time', () => {
  beforeEach(() => jest.useFakeTimers());
  const at = (time: string) => jest.setSystemTime(new Date(time));

  test.each([
    ['2021-02-28T12:00', 16],
    ['2021-03-01T00:00', 17],
  ])('someone born on a leap day is on %s %i years old', (now, age) => {
    at(now);
    expect(getAgeFromBirthday('2004-02-29')).toBe(age);
  });

  test.each([
    ['22:00', '06:00', '23:00', true],
    ['22:00', '06:00', '05:00', true],
    ['22:00', '06:00', '12:00', false],
    ['22:00', '06:00', '22:00', false],
    ['22:00', '06:00', '23:59:30', true],
    ['9:00', '17:00', '09:01', true],
    ['09:00', '09:00', '09:00', false],
  ])('%s to %s at %s: %s', (start, end, now, open) => {
    at(`2021-05-01T${now}+09:00`);
    expect(isTimeBetweenOpenDuration(start, end)).toBe(open);
  });

  test('on a Saturday that is a holiday, the hours of holidays hold', () => {
    const hours = { start_time: '09:00', end_time: '12:00' };
    const holiday = { ...hours, day_type: 'holiday' as const, end_time: '18:00' };
    const city = (date: string) => ({
      is_consultation: true,
      super_city_consultation_hours: [
        { ...hours, day_type: 'saturday' as const },
        { ...holiday, super_city_consultation_hour_dates: [{ date }] },
      ],
    });
    at('2021-05-01T15:00+09:00');
    expect(isFreeConsultationBySuperCity(city('2021-05-01'))?.isFreeConsultBySuperCity).toBe(true);
    expect(isFreeConsultationBySuperCity(city('2021-05-03'))?.isFreeConsultBySuperCity).toBe(false);
    at('2021-05-02T10:00+09:00');
    expect(isFreeConsultationBySuperCity(city('2021-05-03'))?.isFreeConsultBySuperCity).toBe(false);
  });
});
