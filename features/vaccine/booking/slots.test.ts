import type { VaccineNotebook } from '@/api/rails/vaccine';
import { freeDays, type SlotRoute } from './slots';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-10T12:00:00+09:00') }));

const dose = { vaccineId: 1, vaccinationFrequency: 2, IntervalDaysNextVaccination: 21 } as SlotRoute;
/** The records of the first dose, the second one and so on */
const notebook = (...records: object[]) =>
  ({
    vaccines: [
      {
        vaccine_id: 1,
        vaccination_records: records.map((record, index) => ({
          vaccination_frequency: index + 1,
          ...record,
        })),
      },
    ],
  }) as unknown as VaccineNotebook;
const bookedOn = (day: string) => ({ reservation_date: `${day}T10:00:00+09:00` });

test.each<[string, Partial<SlotRoute>, object, string | undefined]>([
  ['the day of the first one', {}, { vaccination_date: '2026-06-01T10:00:00+09:00' }, '2026-06-23'],
  ['its booking', {}, { reservation_date: '2026-06-20T10:00:00+09:00' }, '2026-07-12'],
  ['today where neither is known', {}, {}, '2026-07-02'],
  ['nothing once it has waited', {}, { vaccination_date: '2026-05-01T10:00:00+09:00' }, undefined],
  [
    'the same day when its booking is moved',
    { isFromCancelVaccination: true },
    { vaccination_date: '2026-06-01T10:00:00+09:00' },
    '2026-06-23',
  ],
  ['nothing when a booking is moved without one', { isFromCancelVaccination: true }, {}, undefined],
  [
    'the first one, as the third, when its booking is moved and nobody knows the day between',
    { isFromCancelVaccination: true, vaccinationFrequency: 3 },
    { vaccination_date: '2026-06-01T10:00:00+09:00' },
    '2026-07-14',
  ],
])('a dose waits from %s', (_, more, record, expected) => {
  expect(freeDays({ ...dose, ...more }, notebook(record)).first).toBe(expected);
});

test.each<[string, Partial<SlotRoute>, object[], ReturnType<typeof freeDays>]>([
  ['a first dose waits for nothing', { vaccinationFrequency: 1 }, [], {}],
  [
    'a first dose leaves the second one its wait',
    { vaccinationFrequency: 1 },
    [{}, bookedOn('2026-07-12')],
    { last: '2026-06-20' },
  ],
  [
    'a first dose that its venue has let closer to the second one can stay there',
    { vaccinationFrequency: 1, isFromCancelVaccination: true },
    [bookedOn('2026-06-30'), bookedOn('2026-07-12')],
    { last: '2026-06-30' },
  ],
  [
    'and so can the second one',
    { isFromCancelVaccination: true },
    [bookedOn('2026-06-20'), bookedOn('2026-06-30')],
    { first: '2026-06-30' },
  ],
  [
    'a first dose can be moved where the second one was missed, too',
    { vaccinationFrequency: 1, isFromCancelVaccination: true },
    [bookedOn('2026-05-10'), bookedOn('2026-06-10')],
    {},
  ],
])('%s', (_, more, records, expected) => {
  expect(freeDays({ ...dose, ...more }, notebook(...records))).toEqual(expected);
});
