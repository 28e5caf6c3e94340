import type {
  AddingQuestion,
  SchoolCheckAnswerItem,
  SchoolCheckQuestion,
} from '@/api/rails/schoolHealthCheck';
import { daysAgo } from './time';

type Options = SchoolCheckQuestion['question']['options'];

const question = (
  id: number,
  question_text: string,
  option_type: string,
  options?: Options,
  allow_comment = false,
): SchoolCheckQuestion => ({
  id,
  question_number: id,
  question: { question_text, option_type, allow_comment, placeholder_comment: '', options },
});

const option = (id: number, answer_text: string, display_order?: number) => ({
  id,
  answer_text,
  display_order,
});

/** What a school asks every morning. The app knows the ids of the questions and of some options. */
export const schoolCheck = [
  question(1, '体温を入力してください。', 'selection'),
  question(2, '測った時間を選んでください。', 'selection'),
  question(3, '今日の体調はどうですか？', 'selection', [option(136, '元気'), option(137, '不調')]),
  question(
    4,
    '当てはまる症状を、すべて選んでください。',
    'checkbox',
    [option(142, 'のどの痛み', 2), option(141, 'せき', 1), option(144, '頭痛', 3)],
    true,
  ),
  question(5, '今日は登校しますか？', 'absent_reasons', [
    option(156, '登校する', 1),
    option(157, '欠席する', 2),
  ]),
  question(
    6,
    'ご家族に具合の悪い方はいますか？',
    'selection',
    [option(162, 'いない'), option(161, 'いる')],
    true,
  ),
  question(7, '薬を飲みましたか？', 'selection', [option(164, 'はい'), option(165, 'いいえ')]),
  question(8, 'どんな薬ですか？', 'checkbox', [option(171, 'かぜ薬'), option(172, 'アレルギーの薬')], true),
];

export const familyQuestion: AddingQuestion = {
  ...question(31, 'どなたですか？', 'checkbox', [
    option(311, '父'),
    option(312, '母'),
    option(313, 'きょうだい'),
  ]),
  parent_question_id: 6,
  answer_id: 161,
};

export const heartAndHealthCheck = [
  question(
    41,
    '今の気持ちに近いものを選んでください。',
    'facescale',
    [
      option(183, 'とても良い'),
      option(184, '良い'),
      option(185, 'ふつう'),
      option(186, '悪い'),
      option(187, 'とても悪い'),
    ],
    true,
  ),
  question(42, 'いつからですか？', 'date'),
];

const answer = (
  question_number: number,
  value: SchoolCheckAnswerItem['value'],
  comment: string | null = null,
) => ({
  question_number,
  value,
  comment,
});

/** What a pupil has told on the days before, newest first. */
export const seedContacts = () =>
  [
    [answer(1, 26), answer(2, 119), answer(3, 136), answer(5, 156)],
    [answer(1, 39), answer(2, 118), answer(3, 137), answer(4, [141, 144], '昨夜から'), answer(5, 157)],
    [answer(1, 25), answer(2, 119), answer(3, 136), answer(5, 156)],
  ].map((answers, place) => ({ id: 680 - place, patientId: 602, at: daysAgo(place + 1), answers }));
