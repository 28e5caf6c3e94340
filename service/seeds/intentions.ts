import type { IntentionAnswerRecord, IntentionQuestion } from '@/api/rails/onlineMedical';
import { daysAgo } from './time';

/** What people wish for, should they one day be unable to say so themselves. */
export const intentionQuestions: IntentionQuestion[] = [
  {
    id: 1,
    title: '最期の時間をどこで過ごしたいですか？',
    display_order: 1,
    question_type: 'select',
    intention_answers: [
      { id: 11, title: '自宅' },
      { id: 12, title: '病院' },
      { id: 13, title: '施設' },
      { id: 14, title: 'その他', is_comment_allowed: true, is_comment_required: true },
    ],
  },
  {
    id: 2,
    title: '希望する医療を選んでください。',
    display_order: 2,
    question_type: 'checkbox',
    is_comment_allowed: true,
    intention_answers: [
      { id: 21, title: '痛みをやわらげる治療' },
      { id: 22, title: '点滴による水分や栄養の補給' },
      { id: 23, title: '人工呼吸器の使用' },
    ],
  },
  {
    id: 3,
    title: 'ご自身の希望を伝えてほしい方を選んでください。',
    display_order: 3,
    question_type: 'checkbox',
    intention_answers: [
      { id: 31, title: '配偶者' },
      { id: 32, title: '子' },
      { id: 33, title: 'かかりつけ医' },
    ],
  },
  {
    id: 4,
    title: '心肺蘇生を希望しますか？',
    display_order: 4,
    question_type: 'select',
    intention_answers: [
      { id: 41, title: '希望する' },
      { id: 42, title: '希望しない' },
      { id: 43, title: '条件によって希望する', is_comment_required: true },
    ],
  },
];

export type Intention = IntentionAnswerRecord & { patientId: number };

/** Newest first. */
export const seedIntentions = (): Intention[] => [
  {
    patientId: 101,
    intention_question_id: 1,
    comment: null,
    created_at: daysAgo(20).toISOString(),
    intention_answers: [{ id: 11, title: '自宅', comment: null }],
  },
  {
    patientId: 101,
    intention_question_id: 2,
    comment: '家族と相談して決めました。',
    created_at: daysAgo(20).toISOString(),
    intention_answers: [{ id: 21, title: '痛みをやわらげる治療', comment: null }],
  },
  {
    patientId: 701,
    intention_question_id: 2,
    comment: '長男に任せます。',
    created_at: daysAgo(45).toISOString(),
  },
];
