import type { VaccineNotebook } from '@/api/rails/vaccine';
import { firstFreeDay, type SlotRoute } from './slots';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-10T12:00:00+09:00') }));

const dose = { vaccineId: 1, vaccinationFrequency: 2, IntervalDaysNextVaccination: 21 } as SlotRoute;
const after = (record: object) =>
  ({
    vaccines: [{ vaccine_id: 1, vaccination_records: [{ vaccination_frequency: 1, ...record }] }],
  }) as unknown as VaccineNotebook;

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
  expect(firstFreeDay({ ...dose, ...more }, after(record))).toBe(expected);
});
