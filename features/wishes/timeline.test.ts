import type { IntentionHistoryItem } from '@/api/rails/onlineMedical';
import { cardText, toTimeline } from './timeline';

const saved = (time: string, order: number, given: Partial<IntentionHistoryItem> = {}) =>
  ({ created_at: time, intention_question_display_order: order, ...given }) as IntentionHistoryItem;

test('wishes stand under their own years and days, the newest first', () => {
  const years = toTimeline([
    saved('2023-12-31T23:30:00', 1),
    saved('2024-03-05T09:00:00', 2),
    saved('2024-03-05T08:00:00', 1),
  ]);
  const shown = years.map(({ year, days }) => [
    year,
    ...days.map(({ label, items }) => [label, items.map((item) => item.intention_question_display_order)]),
  ]);
  expect(shown).toEqual([
    [2024, ['03.05', [1, 2]]],
    [2023, ['12.31', [1]]],
  ]);
});

test('a card holds the answers with their comments, then the comment on the whole', () => {
  const intention_answers = [
    { id: 1, title: '自宅', comment: '家族のそばで' },
    { id: 2, title: '病院' },
  ];
  expect(cardText(saved('', 1, { intention_answers, comment: '相談済み' }))).toBe(
    '自宅\n家族のそばで\n病院\n相談済み',
  );
});
