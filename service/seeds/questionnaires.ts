import type {
  Questionnaire,
  QuestionnaireAnswerDetail,
  QuestionnaireChoice,
  QuestionnaireQuestion,
} from '@/api/rails/questionnaire';
import { daysAgo } from './time';

/** A questionnaire that was sent to a member. */
export interface SentQuestionnaire {
  id: number;
  patientId: number;
  questionnaire: Questionnaire;
  /** When it arrived; once answered, when that was. */
  time: string;
  isClosed: boolean;
  answers?: QuestionnaireAnswerDetail[];
}

const choice = (id: number, answer_text: string, more: Partial<QuestionnaireChoice> = {}) => ({
  id,
  answer_text,
  is_other: false,
  link_questionnaire_question: null,
  ...more,
});

const question = (
  id: number,
  answer_type: string,
  question_content: string,
  questionnaire_answers?: QuestionnaireChoice[],
  more: Partial<QuestionnaireQuestion> = {},
): QuestionnaireQuestion => ({
  id,
  answer_type,
  question_content,
  question_summary: '',
  question_position: id % 100,
  is_required: true,
  is_answer_link_question: false,
  questionnaire_answers,
  ...more,
});

const life: Questionnaire = {
  title: '生活アンケート',
  explanation: '毎日の生活についてお聞きします。',
  questionnaire_questions: [
    question(
      101,
      'radio',
      '朝ごはんを食べましたか？',
      [
        choice(1011, 'はい'),
        choice(1012, 'いいえ', {
          link_questionnaire_question: question(151, 'text', '理由を教えてください。'),
        }),
      ],
      { is_answer_link_question: true },
    ),
    question(
      102,
      'checkbox',
      '体を動かすために、していることはありますか？',
      [choice(1021, '散歩'), choice(1022, '体操'), choice(1023, 'その他', { is_other: true })],
      { question_summary: '当てはまるものを、すべて選んでください。' },
    ),
    question(103, 'pulldown', '何時間くらい眠りましたか？', [
      choice(1031, '5時間まで'),
      choice(1032, '6時間'),
      choice(1033, '7時間'),
      choice(1034, '8時間以上'),
    ]),
    question(104, 'text', 'ご意見', undefined, { is_required: false }),
  ],
};

const months = ['12月', '11月', '10月', '9月', '8月', '7月', '6月', '5月', '4月', '3月'];

/** Newest first */
export const seedQuestionnaires = (): SentQuestionnaire[] => {
  const sent = (id: number, title: string, days: number, more: Partial<SentQuestionnaire> = {}) => ({
    id,
    patientId: 101,
    questionnaire: { ...life, title },
    time: daysAgo(days).toISOString(),
    isClosed: false,
    ...more,
  });
  return [
    sent(301, '来月の生活アンケート', -1),
    sent(302, '生活アンケート', 1),
    sent(314, '学校生活アンケート', 2, { patientId: 602 }),
    sent(303, '予防接種についてのアンケート', 12, { isClosed: true }),
    ...months.map((month, place) =>
      sent(304 + place, `${month}の生活アンケート`, 30 * (place + 1), {
        answers: [
          { questionnaire_question_id: 101, questionnaire_answer_id: [1011], text: null },
          { questionnaire_question_id: 102, questionnaire_answer_id: [1021, 1023], text: '水泳' },
          { questionnaire_question_id: 103, questionnaire_answer_id: [1033], text: null },
          { questionnaire_question_id: 104, questionnaire_answer_id: [null], text: '未回答' },
        ],
      }),
    ),
  ];
};
