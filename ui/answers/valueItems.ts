import dayjs from 'dayjs';
import type { SelectorItem } from '@/app/selectorItem';

export interface ValueItem extends SelectorItem {
  /** What the temperature check reports for a temperature or a time; other values have none. */
  id?: number;
}

type ValueKind = 'Integer' | 'Decimal' | 'Time';

const asItem = (text: string, id?: number): ValueItem => ({ label: text, value: text, ...(id && { id }) });

/** The id of 00:00; each hour counts one more. */
export const MIDNIGHT_ID = 112;
const timeItem = (hour: number) => asItem(`${String(hour).padStart(2, '0')}:00`, MIDNIGHT_ID + hour);

/** The entries of a wheel, after the one at which it opens. */
export function generateItems(
  from: string,
  to: string,
  kind: ValueKind,
  unit = '',
): [ValueItem | undefined, ValueItem[]] {
  if (!from || !to) return [undefined, []];
  const first = Number(from);
  const span = Number(to) - first;
  switch (kind) {
    case 'Integer': {
      const items = Array.from({ length: span + 1 }, (_, place) => asItem(`${first + place}${unit}`));
      return [items[Math.round(items.length / 2)], items];
    }
    case 'Decimal': {
      // Counted in tenths: sums of 0.1 drift.
      const items = Array.from({ length: Math.ceil(span * 10) }, (_, place) =>
        asItem(`${((first * 10 + place) / 10).toFixed(1)}${unit}`, place + 1),
      );
      return [items[Math.round(items.length / 4)], items];
    }
    case 'Time':
      return [timeItem(dayjs().hour()), Array.from({ length: 24 }, (_, hour) => timeItem(hour))];
    default:
      throw new Error('Invalid value type received.');
  }
}

interface Range {
  range: Parameters<typeof generateItems>;
  /** In place of the entry that `generateItems` names. */
  start?: string;
}

/** The server names what a row asks for by its title alone. */
const ranges: Record<string, Range> = {
  体温: { range: ['34', '42', 'Decimal', '°C'] },
  '血圧(高)': { range: ['40', '250', 'Integer', 'mmHg'] },
  '血圧(低)': { range: ['20', '200', 'Integer', 'mmHg'] },
  脈拍: { range: ['25', '200', 'Integer', 'bpm'], start: '80bpm' },
  酸素飽和度: { range: ['60', '100', 'Integer', '%'], start: '100%' },
  時間: { range: ['0', '23', 'Time'] },
  '身長（cm）': { range: ['20', '200', 'Integer', 'cm'], start: '160cm' },
  '体重（kg）': { range: ['1', '150', 'Integer', 'kg'], start: '60kg' },
};

/** The wheel of an option; none for a title that the app doesn't know. */
export function wheelOf(title: string): { items: ValueItem[]; defaultValue?: ValueItem } | undefined {
  if (!Object.hasOwn(ranges, title)) return undefined;
  const { range, start } = ranges[title]!;
  const [middle, items] = generateItems(...range);
  return { items, defaultValue: start ? asItem(start) : middle };
}
