import dayjs from 'dayjs';
import 'dayjs/locale/ar';
import 'dayjs/locale/en-au';
import 'dayjs/locale/hi';
import 'dayjs/locale/ja';
import 'dayjs/locale/pt';
import vi from 'dayjs/locale/vi';
import 'dayjs/locale/zh-cn';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import { isAppLanguage, type AppLanguage } from '@/i18n/language';

/** The names of months and weekdays for each display language */
export const dateLocales: Record<AppLanguage, string> = {
  ja: 'ja',
  en: 'en-au',
  vi: 'vi',
  hi: 'hi',
  pt: 'pt',
  zh: 'zh-cn',
  ar: 'ar',
};

dayjs.extend(localizedFormat);
// The short names, "Th01", are those of tables; in a sentence the month has its whole one, "tháng 1".
dayjs.locale({ ...vi, monthsShort: vi.months }, undefined, true);
setLocale('ja');

/** Makes month and weekday names follow the display language. */
export function setLocale(language?: string | null) {
  dayjs.locale(dateLocales[isAppLanguage(language) ? language : 'ja']);
}
