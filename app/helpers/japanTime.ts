import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import './dateLocale';
import { hoursAheadInJapan, todayInJapan } from './dates';
import { plainText } from './typed';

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

/**
 * Whether an appointment can't be had any more, by its time of the day, which servers word for people: "9:00 - 9:30". One
 * that doesn't begin so, or that reads "01:00 PM", can be had until its day is over.
 */
export function hasBegun(day: string, time: string) {
  const [start = '24:00'] = /^\d{1,2}:\d\d(?!.*p\.?m)/i.exec(plainText(time).replace('時', ':')) ?? [];
  return `${day} ${start.padStart(5, '0')}` <= inJapan().format('YYYY-MM-DD HH:mm');
}
