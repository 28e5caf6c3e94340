import type { DiseaseQuestion } from '@/api/rails/diseases';
import { QuestionTypeId } from './questions';

/** The condition behind "全て説明して相談する". */
export const FREE_CONSULTATION = 224;

const shared = { disease_id: FREE_CONSULTATION, parent_id: 0, image: '', sub_question: [] };

const options = [
  'おすすめの市販薬',
  'どの診療科にいけばいいのか教えてほしい',
  'どんな対処をすればいいのか教えてほしい',
];

/** What the free consultation asks; the app holds it, so it opens without a request. */
export const freeQuestions: DiseaseQuestion[] = [
  {
    ...shared,
    id: 1,
    position: 1,
    question_type_id: QuestionTypeId.media,
    question_type: { id: 2, title: '自由文字' },
    is_free_question_type: 1,
    title: [
      '今お困りの症状を記入してください。',
      '※以下の内容をなるべく簡潔に記入して頂くと医師からしっかりとした回答が返ってきやすくなります。',
      '（お悩みの症状、発症時期、程度、患部の様子、どのようなアドバイスが欲しいかなど）',
    ].join('\n'),
    answers: [],
  },
  {
    ...shared,
    id: 2,
    position: 2,
    question_type_id: QuestionTypeId.photo,
    question_type: { id: 1, title: '画像' },
    title: '画像を使っての相談も可能です。',
    answers: [],
  },
  {
    ...shared,
    id: 3,
    position: 3,
    question_type_id: QuestionTypeId.severalOptions,
    question_type: { id: 6, title: '複数答え' },
    title: '医師に何を相談したいですか？',
    answers: options.map((title, index) => ({
      id: index + 1,
      question_id: 3,
      title,
      position: 0,
      sub_answers: [],
    })),
  },
];
