import dayjs from 'dayjs';
import 'dayjs/locale/ar';
import 'dayjs/locale/en-au';
import 'dayjs/locale/hi';
import 'dayjs/locale/ja';
import 'dayjs/locale/pt';
import 'dayjs/locale/vi';
import 'dayjs/locale/zh-cn';
import localizedFormat from 'dayjs/plugin/localizedFormat';

dayjs.extend(localizedFormat);
setLocale('ja');

/** Makes month and weekday names follow the display language. */
export function setLocale(language?: string | null) {
  const own = ['ja', 'vi', 'hi', 'pt', 'ar'].find((code) => code === language);
  dayjs.locale(own ?? { en: 'en-au', zh: 'zh-cn' }[language ?? ''] ?? 'ja');
}
