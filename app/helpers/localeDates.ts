import dayjs, { type ConfigType } from 'dayjs';
import { isAppLanguage } from '@/i18n/language';
import { dateLocales } from './dateLocale';

type DateValue = ConfigType;
type Language = string | null;

/**
 * A date as the display language writes it. Outside Japanese and Chinese the month is a word: "01/05" is the first of May
 * to some and the fifth of January to others. The Japanese layout also serves when no language is given; a missing date
 * gives the empty text.
 */
const layout =
  (japanese: string, western = japanese, chinese = western) =>
  (date: DateValue, language?: Language): string => {
    const time = dayjs(date ?? null);
    if (!time.isValid()) return '';
    // A notice can be translated into further languages, which get the English layout.
    const code = isAppLanguage(language) ? language : language ? 'en' : 'ja';
    return time.locale(dateLocales[code]).format({ ja: japanese, zh: chinese }[code as string] ?? western);
  };

export const localeDate = layout('YYYY年MM月DD日', 'D MMM YYYY', 'YYYY年M月D日');
export const localeDateTime = layout(
  'YYYY/MM/DD (ddd) HH:mm',
  'D MMM YYYY (ddd) HH:mm',
  'YYYY年M月D日 (ddd) HH:mm',
);
export const localeDateTime2 = layout('YYYY年MM月DD日HH:mmまで', 'D MMM YYYY HH:mm', 'YYYY年M月D日 HH:mm');
export const localeDateTime3: (date: DateValue) => string = layout('YYYY.MM.DD HH:mm');
export const localeMonth = layout('YYYY年MM月', 'MMM YYYY', 'YYYY年M月');
export const localeMonthAndDay = layout('MM月DD日', 'D MMM', 'M月D日');
/** A day of the next months, as it is spoken */
export const localeDay = layout('M月D日 dddd', 'dddd D MMMM', 'M月D日 dddd');
export const localeTime: (date: DateValue) => string = layout('HH:mm');

/** With its weekday, as the app's display language writes it */
export const getLanguageDateTime = (date: DateValue) => dayjs(date).format('llll');

/** Whole years from a birth date to today. */
export function getAgeFromBirthday(birthday: DateValue): number {
  const birth = dayjs(birthday);
  const today = dayjs();
  const birthdayToCome =
    today.month() < birth.month() || (today.month() === birth.month() && today.date() < birth.date());
  return today.year() - birth.year() - (birthdayToCome ? 1 : 0);
}
