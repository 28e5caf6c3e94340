import { inJapan } from '@/app/helpers/japanTime';
import { localeMonthAndDay, localeTime } from '@/app/helpers/localeDates';

/** Day and time of a test, wherever the phone is */
export function dateTimeOf(start: string, language?: string | null) {
  const moment = inJapan(start);
  return `${localeMonthAndDay(moment, language)} ${localeTime(moment)}`;
}
