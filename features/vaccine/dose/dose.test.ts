import type { VaccinationRecord, VaccineEntry } from '@/api/rails/vaccine';
import { doseForm } from './doseForm';
import { dateProblem, evidenceParts, precedesReservation } from './entryRules';

const now = new Date('2026-06-10T12:00:00Z');
const day = (date: number) => `2026-06-${String(date).padStart(2, '0')}T10:00:00Z`;
/** The same on a clock in Japan */
const clock = (date: number) => `2026-06-${String(date).padStart(2, '0')}T19:00:00`;
const item = (value: string) => ({ label: value, value });
const followUps = [item('2'), item('3')];

/** A course whose doses were given on these days, the first one first. */
function courseOf(...days: (number | null)[]): VaccineEntry {
  const vaccination_records = days.map((given, index): VaccinationRecord => ({
    vaccination_record_id: index + 1,
    vaccine_id: 1,
    vaccination_frequency: index + 1,
    vaccination_date: given ? day(given) : null,
    vaccination_record_status: given ? 2 : 1,
    manufacturer: { manufacturer_id: 6, manufacturer_name_text: '6' },
  }));
  return { number_of_vaccination: days.length, vaccination_records } as VaccineEntry;
}

test.each([
  ['the first dose lies before the next one', courseOf(null, 3, 5), 1, false, null, clock(3)],
  ['a dose of the future is no limit', courseOf(null, 20), 1, false, null, null],
  [
    'a later dose lies between the one before and the last',
    courseOf(1, null, 3, 4),
    2,
    false,
    clock(1),
    clock(4),
  ],
  ['the last dose lies after the one before', courseOf(1, null), 2, false, clock(1), null],
  ['but not among the booked ones', courseOf(1, null), 2, true, null, null],
])('%s', (_, vaccine, dose, isReserved, minimumDate, maximumDate) => {
  const record = vaccine.vaccination_records[dose - 1];
  const form = doseForm({ vaccine, dose, record, followUps, isReserved }, now);
  expect(form).toMatchObject({ minimumDate, maximumDate, manufacturers: [item('6')] });
});

test('whether another dose follows is as recorded, and for the others as the course says', () => {
  const vaccine = courseOf(1, null, null);
  const follows = (dose: number, record?: VaccinationRecord) =>
    doseForm({ vaccine, dose, record, followUps }, now).remindNextVaccination[0]?.value;
  const [given, reserved, last] = vaccine.vaccination_records;
  expect(follows(1, given)).toBe('2');
  expect(follows(2, reserved)).toBe('2');
  expect(follows(3, last)).toBe('3');
  expect(follows(3)).toBe('3');
});

test.each([
  ['2026-06-10T12:00:01Z', 'invalidTime'],
  ['2026-06-08T10:00:10Z', undefined],
  ['2026-06-08T10:00:11Z', 'invalidDateTimeInoculation'],
  ['2026-06-02T10:00:10Z', 'invalidDateTimeInoculation'],
  ['2026-06-02T10:00:11Z', undefined],
])('a dose on %s: %s', (date, problem) => {
  expect(dateProblem(date, { minimumDate: day(2), maximumDate: day(8) }, now)).toBe(problem);
});

test('a booking later than the dose is asked about', () => {
  expect(precedesReservation(day(3), { reservation_date: day(4) })).toBe(true);
  expect(precedesReservation(day(5), { reservation_date: day(4), vaccination_date: day(3) })).toBe(true);
  expect(precedesReservation(day(5), { reservation_date: day(4), vaccination_date: day(4) })).toBe(false);
});

test('a new photo goes as a file even where a stored one was, a removed one as nothing', () => {
  const stored = 'https://host/a.jpg';
  expect(evidenceParts('file:///b.png', stored)).toEqual([
    ['vaccination_evidence', { uri: 'file:///b.png', name: 'b.png', type: 'image/png' }],
  ]);
  expect(evidenceParts(stored, stored)).toEqual([
    ['vaccination_evidence[uri]', stored],
    ['vaccination_evidence[name]', 'a.jpg'],
    ['vaccination_evidence[type]', 'image/jpg'],
  ]);
  expect(evidenceParts(undefined, stored)).toEqual([['vaccination_evidence', '']]);
});
