import type { AnswerOption } from '@/api/rails/diseases';
import { MIDNIGHT_ID, wheelOf } from './valueItems';

/** "HealthCondition" is the observation at home; the others are of the kind "Temperature". */
export type ChatbotType = 'Temperature' | 'HealthCondition';

/** What the checks report for the first entry of a wheel; each further entry counts one more. */
export const firstIds: Record<ChatbotType, { 時間: number; [kind: string]: number }> = {
  Temperature: { 体温: 1, 時間: MIDNIGHT_ID, 酸素飽和度: 111, 脈拍: 152 },
  HealthCondition: { 体温: 1, 時間: 84, 酸素飽和度: 111, 脈拍: 152 },
};

const namedAlike = ['身長（cm）', '体重（kg）', '酸素飽和度', '脈拍', '血圧(高)', '血圧(低)'];

/** What a row asks for, told by its id or its title; the observation at home names its rows in the user's language. */
function kindOf({ id, title }: AnswerOption, chatbotType: ChatbotType, timeTitle: string) {
  const isAtHome = chatbotType === 'HealthCondition';
  if (namedAlike.includes(title)) return title;
  if (isAtHome ? title === timeTitle : id === 2) return '時間';
  if (isAtHome && id === 5) return '酸素飽和度';
  if (isAtHome && id === 6) return '脈拍';
  return id === 1 ? '体温' : '';
}

/** The wheel of a row; none for one that the app doesn't know. */
export function chatWheelOf(row: AnswerOption, chatbotType: ChatbotType, timeTitle: string) {
  const kind = kindOf(row, chatbotType, timeTitle);
  const wheel = wheelOf(kind);
  if (!wheel) return undefined;
  const firstId = firstIds[chatbotType][kind];
  const items = wheel.items.map(({ label, value }, place) => ({
    label,
    value,
    ...(firstId !== undefined && { id: firstId + place }),
  }));
  return { items, defaultValue: items.find(({ value }) => value === wheel.defaultValue?.value) };
}
