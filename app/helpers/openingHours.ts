import type { ConsultationHours, SuperCityRecord } from '@/api/rails/patientModel';
import { formatDateTimeUTC, todayInJapan } from './dates';
import { inJapan } from './japanTime';

/**
 * Whether a place in Japan is open, by its hours ("HH:mm"), which may run over midnight; both ends count as closed.
 */
export function isTimeBetweenOpenDuration(start: string, end: string, moment = new Date()): boolean {
  const now = inJapan(moment);
  const today = (time: string) => {
    const [hour = 0, minute = 0] = time.split(':').map(Number);
    return now.startOf('day').hour(hour).minute(minute);
  };
  const [opening, closing] = [today(start), today(end)];
  const isAfter = now.isAfter(opening);
  const isBefore = now.isBefore(closing);
  return opening.isAfter(closing) ? isAfter || isBefore : isAfter && isBefore;
}

/** Whether a municipality's free consultation hours are open now, with the hours of each kind of day. */
export function isFreeConsultationBySuperCity(
  city?: Pick<SuperCityRecord, 'is_consultation' | 'super_city_consultation_hours'> | null,
) {
  const hours = city?.super_city_consultation_hours;
  if (!city?.is_consultation || !hours?.length) return undefined;

  const entry = (type: ConsultationHours['day_type']) => hours.find(({ day_type }) => day_type === type);
  const days = {
    holidays: entry('holiday'),
    satuday: entry('saturday'),
    sunday: entry('sunday'),
    weekdays: entry('weekdays'),
  };

  const isHoliday = days.holidays?.super_city_consultation_hour_dates?.some(
    ({ date }) => formatDateTimeUTC(new Date(date), '{yyyy}-{MM}-{dd}') === todayInJapan(),
  );
  const { holidays, satuday, sunday, weekdays } = days;
  const byWeekday = [sunday, weekdays, weekdays, weekdays, weekdays, weekdays, satuday];
  const current = isHoliday ? holidays : byWeekday[inJapan().day()];
  return {
    isFreeConsultBySuperCity:
      current !== undefined && isTimeBetweenOpenDuration(current.start_time, current.end_time),
    ...days,
  };
}
