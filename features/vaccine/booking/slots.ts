import dayjs from 'dayjs';
import { RecordStatus, type VaccinationSlot, type VaccineNotebook } from '@/api/rails/vaccine';
import { inJapan, todayInJapan } from '@/app/helpers/japanTime';
import type { RouteParams } from '@/app/routes';

export type SlotRoute = RouteParams<'Vaccine/VaccinationScheduleSelection'>;

/** The day of an earlier dose: given or, if not yet, booked */
function dayOf(dose: number, vaccineId: number, notebook?: VaccineNotebook) {
  const record = notebook?.vaccines
    .find(({ vaccine_id }) => vaccine_id === vaccineId)
    ?.vaccination_records.find(({ vaccination_frequency }) => vaccination_frequency === dose);
  if (!record || record.vaccination_record_status === RecordStatus.CANCEL) return undefined;
  const moment = record.vaccination_date ?? record.reservation_date;
  return moment ? inJapan(moment) : undefined;
}

/**
 * The last day of a dose's wait: counted from the dose before, or from today where nobody knows its day. A booking that
 * is moved has waited that long already; it stays behind the last dose whose day is known, one wait for each since.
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

/** The first day on which the dose can be had, if it has to wait for one. */
export function firstFreeDay(params: SlotRoute, notebook?: VaccineNotebook): string | undefined {
  const { isFromCancelVaccination, vaccinationFrequency, vaccineId } = params;
  const waited = lastDayOfWait(params, notebook)?.add(1, 'day').format('YYYY-MM-DD');
  // A booking that is moved may always stay on its day, or go behind it: its venue has allowed that.
  const booked = isFromCancelVaccination
    ? dayOf(vaccinationFrequency, vaccineId, notebook)?.format('YYYY-MM-DD')
    : undefined;
  const day = waited && booked && booked < waited ? booked : waited;
  return day && day > todayInJapan() ? day : undefined;
}

/** Tells how long the dose has to wait. */
export function intervalNotice(
  texts: { nextVaccinationDate: string; noticeDay: string },
  dose: number,
  day: string,
) {
  const date = dayjs(day).locale('en').format(texts.noticeDay);
  return texts.nextVaccinationDate.replace('{dose}', String(dose)).replace('{date}', () => date);
}

/** Day and time of a slot, the same in every language */
export function slotTime({ date, slot_time }: Pick<VaccinationSlot, 'date' | 'slot_time'>) {
  const [, month, day] = date.split('-');
  return `${month}月${day}日 ${slot_time}`;
}
