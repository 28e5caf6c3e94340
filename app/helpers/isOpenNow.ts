import { inJapan } from './japanTime';

const timeOfDay = (time: string | null | undefined) => /^\d{1,2}:\d\d/.exec(time ?? '')?.[0].padStart(5, '0');

/**
 * Tells whether a facility in Japan is open from its two business times ("HH:mm:ss"), both ends included, over
 * midnight too. Without an opening time ("-") it is closed all day; without a closing time it is open
 * until midnight.
 */
export function isOpenNow(start?: string | null, end?: string | null, now = new Date()): boolean {
  const opens = timeOfDay(start);
  const closes = timeOfDay(end) ?? '24:00';
  const time = inJapan(now).format('HH:mm');
  if (!opens) return false;
  return opens <= closes ? opens <= time && time <= closes : opens <= time || time <= closes;
}
