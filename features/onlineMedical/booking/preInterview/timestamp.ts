import { todayInJapan } from '@/app/helpers/dates';
import { inJapan } from '@/app/helpers/japanTime';
import { dateWheel, withPart } from '@/ui/answers/ChatDateAnswer';
import type { DateParts } from '@/ui/answers/DateCells';

/** The places of year, month and day, and that of the hour */
export type Place = 0 | 1 | 2 | 3;

export interface Timestamp {
  day: DateParts;
  /** "14:00" */
  hour: string;
}

const pad = (value: string) => value.padStart(2, '0');
const padded = (day: DateParts) => day.map(pad) as unknown as DateParts;

/** Reads what the server holds; nothing is the present hour. */
export function toTimestamp(text: string): Timestamp {
  const [day = '', time = ''] = (text || inJapan().format('YYYY-MM-DDTHH')).split('T');
  return { day: padded(day.split('-') as unknown as DateParts), hour: `${pad(time.slice(0, 2))}:00` };
}

/** The service runs on Japanese time, wherever the phone is. */
export const timestampText = ({ day, hour }: Timestamp) => `${day.join('-')}T${hour}:00+09:00`;

export function withPick(timestamp: Timestamp, place: Place, value: string): Timestamp {
  if (place === 3) return { ...timestamp, hour: value };
  const day = padded(withPart(timestamp.day, place, value));
  // Nothing has begun on a day to come.
  return { ...timestamp, day: day.join('-') > todayInJapan() ? toTimestamp('').day : day };
}

const hours = Array.from({ length: 23 }, (_, index) => {
  const value = `${pad(String(index + 1))}:00`;
  return { label: value, value };
});

/** The entries for a part, and the one at which its wheel opens. */
export function timestampWheel({ day, hour }: Timestamp, place: Place) {
  if (place === 3)
    return { items: hours, defaultValue: hours.find(({ value }) => value === hour) ?? hours[12] };
  const { items, defaultValue } = dateWheel(day, place);
  const asPadded = ({ value }: { value: string }) => ({ label: pad(value), value: pad(value) });
  return { items: items.map(asPadded), defaultValue: defaultValue && asPadded(defaultValue) };
}
