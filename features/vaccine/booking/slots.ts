import dayjs from 'dayjs';
import type { VaccinationSlot } from '@/api/rails/vaccine';
import { formatISODate, getDateAfter } from '@/app/helpers/dates';
import type { RouteParams } from '@/app/routes';

export type SlotRoute = RouteParams<'VaccinationScheduleSelection'>;

/** The last day on which the dose can't be had yet. The change of a booking knows none. */
export function lastBlockedDay(
  { IntervalDaysNextVaccination: days, isFromCancelVaccination }: SlotRoute,
  now = new Date(),
): string | undefined {
  return isFromCancelVaccination || !(days > 0) ? undefined : formatISODate(getDateAfter(now, days));
}

/** Tells until when the dose has to wait. */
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
