import type { TemperatureReading } from '@/api/rails/dailyChecks';
import { inJapan } from '@/app/helpers/japanTime';

/** That many days up to today in Japan, as "YYYY-MM-DD". */
export const daysUpToToday = (count: number, now = new Date()) =>
  Array.from({ length: count }, (_, place) =>
    inJapan(now)
      .subtract(count - 1 - place, 'day')
      .format('YYYY-MM-DD'),
  );

/** With two decimals; "-" for days without a reading, and nothing where there is none at all. */
export function averageTemperature(readings: readonly TemperatureReading[], days: readonly string[]) {
  if (!readings.length) return undefined;
  const values = readings.filter(({ created_at }) => days.includes(created_at));
  if (!values.length) return '-';
  const sum = values.reduce((total, { temperature }) => total + Math.round(temperature * 100), 0);
  return (Math.round(sum / values.length) / 100).toFixed(2);
}

/** The place of the day at which the chart rests: the nearest one, the earlier of two. */
export const dayAtOffset = (offset: number, dayWidth: number, last: number) =>
  Math.min(last, Math.max(0, Math.ceil(offset / dayWidth - 0.5)));
