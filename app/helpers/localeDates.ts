import dayjs, { type ConfigType } from 'dayjs';
import './dateLocale';

type DateValue = ConfigType;
type Language = string | null;

/** The Japanese layout also serves when no language is given; a missing date gives the empty text. */
const layout =
  (japanese: string, other = japanese) =>
  (date: DateValue, language?: Language): string => {
    const time = dayjs(date ?? null);
    if (!time.isValid()) return '';
    // Weekdays speak the display language, unless a text that is always Japanese asks for its own.
    return language === 'ja' ? time.locale('ja').format(japanese) : time.format(language ? other : japanese);
  };

export const localeDate = layout('YYYY年MM月DD日', 'MM/DD/YYYY');
export const localeDateTime = layout('YYYY/MM/DD (ddd) HH:mm', 'MM/DD/YYYY (ddd) HH:mm');
export const localeDateTime2 = layout('YYYY年MM月DD日HH:mmまで', 'MM/DD/YYYY HH:mm');
export const localeDateTime3: (date: DateValue) => string = layout('YYYY.MM.DD HH:mm');
export const localeMonth = layout('YYYY年MM月', 'MM/YYYY');
export const localeMonthAndDay = layout('MM月DD日', 'MMM DD');
export const localeTime: (date: DateValue) => string = layout('HH:mm');

/** Whole years from a birth date to today. */
export function getAgeFromBirthday(birthday: DateValue): number {
  const birth = dayjs(birthday);
  const today = dayjs();
  const birthdayToCome =
    today.month() < birth.month() || (today.month() === birth.month() && today.date() < birth.date());
  return today.year() - birth.year() - (birthdayToCome ? 1 : 0);
}
