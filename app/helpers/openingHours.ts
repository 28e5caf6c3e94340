import dayjs, { type ConfigType } from 'dayjs';
import type { ConsultationHours, SuperCityRecord } from '@/api/rails/patientModel';
import { formatDateTimeUTC, formatISODate } from './dates';

const today = (time: string) => {
  const [hour = 0, minute = 0] = time.split(':').map(Number);
  return dayjs().startOf('day').hour(hour).minute(minute);
};

/** Whether a time lies within opening hours ("HH:mm"), which may run over midnight; both ends count as closed. */
export function isTimeBetweenOpenDuration(start: string, end: string, time: ConfigType): boolean {
  const [opening, closing] = [today(start), today(end)];
  const isAfter = dayjs(time).isAfter(opening);
  const isBefore = dayjs(time).isBefore(closing);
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

  const now = new Date();
  const isHoliday = days.holidays?.super_city_consultation_hour_dates?.some(
    ({ date }) => formatDateTimeUTC(new Date(date), '{yyyy}-{MM}-{dd}') === formatISODate(now),
  );
  const { holidays, satuday, sunday, weekdays } = days;
  const byWeekday = [sunday, weekdays, weekdays, weekdays, weekdays, weekdays, satuday];
  const current = isHoliday ? holidays : byWeekday[now.getDay()];
  return {
    isFreeConsultBySuperCity:
      current !== undefined && isTimeBetweenOpenDuration(current.start_time, current.end_time, now),
    ...days,
  };
}
