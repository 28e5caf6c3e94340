import dayjs from 'dayjs';
import type { IntentionHistoryItem } from '@/api/rails/onlineMedical';

export interface TimelineYear {
  year: number;
  days: { label: string; items: IntentionHistoryItem[] }[];
}

/** The saved answers by the device's own years and days, newest first; those of one day in the questions' order. */
export function toTimeline(history: readonly IntentionHistoryItem[]): TimelineYear[] {
  const order = ({ intention_question_display_order: place }: IntentionHistoryItem) => place ?? 0;
  const days = new Map<string, IntentionHistoryItem[]>();
  for (const item of [...history].sort((a, b) => order(a) - order(b))) {
    const day = dayjs(item.created_at).format('YYYY.MM.DD');
    days.set(day, [...(days.get(day) ?? []), item]);
  }
  const years = new Map<number, TimelineYear>();
  for (const day of [...days.keys()].sort().reverse()) {
    const year = Number(day.slice(0, 4));
    if (!years.has(year)) years.set(year, { year, days: [] });
    years.get(year)!.days.push({ label: day.slice(5), items: days.get(day)! });
  }
  return [...years.values()];
}

/** The chosen answers, each with its comment, then the comment on the whole, a line each. */
export const cardText = ({ intention_answers, comment }: IntentionHistoryItem) =>
  [...(intention_answers ?? []).flatMap((answer) => [answer.title, answer.comment]), comment]
    .filter(Boolean)
    .join('\n');
