import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import './dateLocale';
import { hoursAheadInJapan, todayInJapan } from './dates';

dayjs.extend(utc);

/**
 * The day and hour in Japan, where appointments happen, wherever the phone is. It is to be formatted, not compared with
 * other moments. A text without an offset is Japanese time already; nothing is the present moment.
 */
export function inJapan(moment: Date | string = new Date()) {
  const isJapanese = typeof moment === 'string' && !/(Z|[+-]\d\d:?\d\d)$/.test(moment);
  return isJapanese ? dayjs.utc(moment) : dayjs.utc(moment).add(hoursAheadInJapan, 'hour');
}

/** The same for a picker, which knows the device's own clock alone: its answer is that clock's, too. */
export const japaneseClock = (moment?: Date | string) => inJapan(moment).format('YYYY-MM-DDTHH:mm:ss');

/** The moment that such a picker has answered */
export const momentOfClock = (answer: string) => dayjs(answer).format('YYYY-MM-DDTHH:mm:ss+09:00');

export const isTodayInJapan = (moment: string) => inJapan(moment).format('YYYY-MM-DD') === todayInJapan();

/** Whether an appointment at that time of the day, "10:00", can't be had any more. */
export const hasBegun = (day: string, time: string) =>
  `${day} ${time.padStart(5, '0')}` <= inJapan().format('YYYY-MM-DD HH:mm');
