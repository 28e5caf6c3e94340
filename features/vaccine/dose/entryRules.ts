import { filePart, type FormPart } from '@/app/formParts';

type DateText = string | null;

/** Between dates that were entered to the minute, ms */
const margin = 10_000;

/** What is wrong with the date of a dose, by the name of its text. */
export function dateProblem(
  date: string,
  { minimumDate, maximumDate }: { minimumDate?: DateText; maximumDate?: DateText },
  now: Date,
) {
  const time = Date.parse(date);
  if (time > now.getTime()) return 'invalidTime';
  const isLate = maximumDate && time - margin > Date.parse(maximumDate);
  const isEarly = minimumDate && time - margin <= Date.parse(minimumDate);
  return isLate || isEarly ? 'invalidDateTimeInoculation' : undefined;
}

/** Whether a dose was given before the day of its booking, which may then be meant for another dose. */
export function precedesReservation(
  date: string,
  record?: { reservation_date?: DateText; vaccination_date?: DateText },
): boolean {
  const { reservation_date, vaccination_date } = record ?? {};
  if (!reservation_date) return false;
  return [vaccination_date, date].some((given) => given && Date.parse(reservation_date) > Date.parse(given));
}

/** The photo of the certificate: the stored one is named by its address, a new one goes as a file. */
export function evidenceParts(picture?: string, stored?: DateText): FormPart[] {
  const name = 'vaccination_evidence';
  if (!picture) return [[name, '']];
  const file = filePart(picture);
  if (picture !== stored) return [[name, file]];
  return (['uri', 'name', 'type'] as const).map((field) => [`${name}[${field}]`, file[field]]);
}
