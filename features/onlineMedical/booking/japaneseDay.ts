import dayjs from 'dayjs';
import '@/app/helpers/dateLocale';

/** "2024年03月05日 (火)", in every display language */
export const japaneseDay = (date: string) => dayjs(date).locale('ja').format('YYYY年MM月DD日 (ddd)');
