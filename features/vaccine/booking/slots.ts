import dayjs from 'dayjs';
import { RecordStatus, type VaccinationSlot, type VaccineNotebook } from '@/api/rails/vaccine';
import { inJapan, todayInJapan } from '@/app/helpers/japanTime';
import type { RouteParams } from '@/app/routes';

export type SlotRoute = RouteParams<'Vaccine/VaccinationScheduleSelection'>;

/** The day of the dose before: given or, if not yet, booked */
function dayBefore({ vaccineId, vaccinationFrequency }: SlotRoute, notebook?: VaccineNotebook) {
  const record = notebook?.vaccines
    .find(({ vaccine_id }) => vaccine_id === vaccineId)
    ?.vaccination_records.find(
      ({ vaccination_frequency }) => vaccination_frequency === vaccinationFrequency - 1,
    );
  if (!record || record.vaccination_record_status === RecordStatus.CANCEL) return undefined;
  const moment = record.vaccination_date ?? record.reservation_date;
  return moment ? inJapan(moment).format('YYYY-MM-DD') : undefined;
}

/**
 * The first day on which the dose can be had, if it has to wait for one: counted from the dose before, or from today
 * where nobody knows its day. Then a booking that is moved has waited already.
 */
export function firstFreeDay(params: SlotRoute, notebook?: VaccineNotebook): string | undefined {
  const { IntervalDaysNextVaccination: days, isFromCancelVaccination } = params;
  const from = dayBefore(params, notebook) ?? (isFromCancelVaccination ? undefined : todayInJapan());
  if (!from || !(days > 0)) return undefined;
  const day = dayjs(from)
    .add(days + 1, 'day')
    .format('YYYY-MM-DD');
  return day > todayInJapan() ? day : undefined;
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
