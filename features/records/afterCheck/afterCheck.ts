import type { ConsultationActivity } from '@/api/rails/consultationDetail';

type Key = Exclude<keyof ConsultationActivity, 'id' | 'consultation_id'>;

interface AfterCheckItem {
  key: Key;
  text: string;
  /** A question without any is answered by a text. */
  options?: string[];
  placeholder?: string;
}

/** By the key of their question */
export type AfterCheckAnswers = Partial<Record<Key, string>>;

const WENT = '行った';

const items: AfterCheckItem[] = [
  { key: 'question_1', text: 'TAVROに相談後・・・', options: ['体調は変わらなかった', '体調不良が軽減した'] },
  { key: 'question_1_1', text: 'クリニックか病院へ行きましたか？', options: [WENT, '行ってない'] },
  {
    key: 'question_1_2',
    text: 'TAVROに相談したことで受診せずに済みましたか？',
    options: ['はい', 'いいえ'],
  },
  { key: 'question_1_3', text: '何という病名と言われましたか？', placeholder: '病名の記入はこちら' },
  {
    key: 'question_2',
    text: '市販薬は購入されましたか？',
    options: ['TAVROでおすすめされた市販薬', '違う市販薬', '買っていない'],
  },
  { key: 'question_2_1', text: '相談をして・・・', options: ['不安なまま', '不安が減った'] },
  { key: 'question_2_2', text: '医師からの回答は・・・', options: ['分かりにくかった', '分かりやすかった'] },
  {
    key: 'question_2_3',
    text: 'その他サービスをご利用した感想等、あればご記入お願いします。',
    placeholder: 'その他感想等はこちら',
  },
];

/** Who went to a clinic is asked what they heard there; who didn't, whether the advice spared them the visit. */
export function itemsFor({ question_1_1 }: AfterCheckAnswers) {
  const left = question_1_1 === WENT ? 'question_1_2' : 'question_1_3';
  return items.filter(({ key }) => key !== left);
}

export function activityOf(consultationId: number, answers: AfterCheckAnswers): ConsultationActivity {
  const activity: ConsultationActivity = { id: consultationId, consultation_id: consultationId };
  for (const { key, text } of itemsFor(answers)) {
    if (answers[key]) activity[key] = `${text}:${answers[key]}`;
  }
  return activity;
}

/** The last three are of an earlier questionnaire. */
const shownKeys: Key[] = [...items.map(({ key }) => key), 'question_3', 'question_3_1', 'question_3_2'];

/** The stored answers with their questions; an answer may hold colons itself. */
export const storedAnswers = (activity: Partial<ConsultationActivity> = {}) =>
  shownKeys.flatMap((key) => {
    const [question, ...answer] = (activity[key] ?? '').split(':');
    return activity[key] ? { key, question, answer: answer.join(':') } : [];
  });
