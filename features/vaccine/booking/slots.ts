import type { Dayjs } from 'dayjs';
import { RecordStatus, type VaccinationSlot, type VaccineNotebook } from '@/api/rails/vaccine';
import { todayInJapan } from '@/app/helpers/dates';
import { inJapan } from '@/app/helpers/japanTime';
import { localeMonthAndDay } from '@/app/helpers/localeDates';
import type { RouteParams } from '@/app/routes';
import type { AppLanguage } from '@/i18n/language';

export type SlotRoute = RouteParams<'Vaccine/VaccinationScheduleSelection'>;

function recordOf(dose: number, vaccineId: number, notebook?: VaccineNotebook) {
  const record = notebook?.vaccines
    .find(({ vaccine_id }) => vaccine_id === vaccineId)
    ?.vaccination_records.find(({ vaccination_frequency }) => vaccination_frequency === dose);
  return record?.vaccination_record_status === RecordStatus.CANCEL ? undefined : record;
}

/** The day of a dose: given or, if not yet, booked */
function dayOf(...dose: Parameters<typeof recordOf>) {
  const record = recordOf(...dose);
  const moment = record?.vaccination_date ?? record?.reservation_date;
  return moment ? inJapan(moment) : undefined;
}

/**
 * The last day on which a dose has to wait: `days` after the dose before it or, where nobody knows when that was, after
 * today. A booking that is moved never counts from today, but from the latest dose whose day is known, with `days` for
 * each dose since.
 */
function lastDayOfWait(params: SlotRoute, notebook?: VaccineNotebook) {
  const { vaccineId, vaccinationFrequency, IntervalDaysNextVaccination: days } = params;
  if (!(days > 0) || vaccinationFrequency === 1) return undefined;
  const furthest = params.isFromCancelVaccination ? vaccinationFrequency - 1 : 1;
  for (let waits = 1; waits <= furthest; waits++) {
    const day = dayOf(vaccinationFrequency - waits, vaccineId, notebook);
    if (day) return day.add(waits * days, 'day');
  }
  return params.isFromCancelVaccination ? undefined : inJapan().add(days, 'day');
}

/** The last day that leaves the next dose, which is booked, its wait. A booking that was missed binds nobody. */
function lastDayBefore(params: SlotRoute, notebook?: VaccineNotebook) {
  const { vaccineId, vaccinationFrequency, IntervalDaysNextVaccination: days } = params;
  const next = recordOf(vaccinationFrequency + 1, vaccineId, notebook);
  if (!next?.reservation_date || next.vaccination_date) return undefined;
  const day = inJapan(next.reservation_date);
  return day.isBefore(inJapan()) ? undefined : day.subtract((days || 0) + 1, 'day');
}

/** The days on which the dose can be had: from the first, if it has to wait for one, to the last, if the next one is booked. */
export function freeDays(params: SlotRoute, notebook?: VaccineNotebook): { first?: string; last?: string } {
  const { isFromCancelVaccination, vaccinationFrequency, vaccineId } = params;
  const asDay = (day?: Dayjs) => day?.format('YYYY-MM-DD');
  let first = asDay(lastDayOfWait(params, notebook)?.add(1, 'day'));
  let last = asDay(lastDayBefore(params, notebook));
  // A booking that is moved may always stay on its day: its venue has allowed that.
  const booked = isFromCancelVaccination && asDay(dayOf(vaccinationFrequency, vaccineId, notebook));
  if (booked && first && booked < first) first = booked;
  if (booked && last && booked > last) last = booked;
  return { first: first && first > todayInJapan() ? first : undefined, last };
}

/** Tells from when, or until when, the dose can be had. */
export function dayNotice(notice: string, language: AppLanguage, dose: number, day: string) {
  const date = localeMonthAndDay(day, language);
  return notice
    .replace('{dose}', String(dose))
    .replace('{next}', String(dose + 1))
    .replace('{date}', () => date);
}

/** Day and time of a slot */
export const slotTime = (
  { date, slot_time }: Pick<VaccinationSlot, 'date' | 'slot_time'>,
  language: AppLanguage,
) => `${localeMonthAndDay(date, language)} ${slot_time}`;
