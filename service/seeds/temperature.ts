import { daysAgo } from './time';

export interface Texts {
  ja: string;
  en: string;
}

/** A question of a daily check. */
export interface CheckSeed {
  id: number;
  text: Texts;
  option_type: string;
  allow_comment: boolean;
  options: { id: number; text: Texts }[];
}

export const option = (id: number, ja: string, en: string) => ({ id, text: { ja, en } });

/**
 * The app knows some of these ids: 136 ends the check early, 157 to 159 skip what follows,
 * 166 excludes the other symptoms.
 */
export const temperatureQuestions: CheckSeed[] = [
  {
    id: 1,
    text: { ja: '体温を入力してください。', en: 'Please enter the body temperature.' },
    option_type: 'numeric',
    allow_comment: false,
    options: [],
  },
  {
    id: 2,
    text: { ja: '測った時間を選んでください。', en: 'When did you measure it?' },
    option_type: 'numeric',
    allow_comment: false,
    options: [],
  },
  {
    id: 3,
    text: { ja: '今日の体調はどうですか？', en: 'How are you feeling today?' },
    option_type: 'selection',
    allow_comment: false,
    options: [
      option(136, '元気', 'Fine'),
      option(137, '少し調子が悪い', 'A little unwell'),
      option(138, '調子が悪い', 'Unwell'),
    ],
  },
  {
    id: 4,
    text: { ja: '当てはまる症状を、すべて選んでください。', en: 'Please choose all your symptoms.' },
    option_type: 'checkbox',
    allow_comment: true,
    options: [
      option(141, 'せき', 'Cough'),
      option(142, 'のどの痛み', 'Sore throat'),
      option(143, '鼻水・鼻づまり', 'Runny or stuffy nose'),
      option(144, '頭痛', 'Headache'),
      option(145, '腹痛・下痢', 'Stomach ache or diarrhoea'),
      option(166, 'どれもない', 'None of these'),
    ],
  },
  {
    id: 5,
    text: { ja: '今日の予定に変わりはありますか？', en: 'Does this change your plans for today?' },
    option_type: 'selection',
    allow_comment: true,
    options: [
      option(156, 'いつもどおり', 'No change'),
      option(157, '休む', 'Staying at home'),
      option(158, '遅れて行く', 'Going in late'),
      option(159, '早めに帰る', 'Coming home early'),
      option(161, 'その他', 'Other'),
    ],
  },
];

/** The answers of a check as they are sent; the ids of values count from 34.0°C and from midnight. */
export interface SentAnswer {
  question_id: number;
  answer_id: number[];
  additional_comment?: string;
}

const answered = (question_id: number, ...answer_id: number[]): SentAnswer => ({ question_id, answer_id });

/** Two weeks of a month, with one evening of fever; newest first. */
const measured: [daysAgo: number, temperature: number][] = [
  [0, 36.4],
  [1, 37.8],
  [1, 36.9],
  [2, 36.5],
  [4, 36.3],
  [5, 36.6],
  [7, 36.4],
  [9, 36.5],
  [12, 36.2],
  [14, 36.6],
  [18, 36.7],
  [21, 36.4],
  [25, 36.3],
  [29, 36.5],
];

export const seedTemperatures = () =>
  measured.map(([days, temperature], place) => ({
    id: 900 - place,
    patientId: 101,
    at: daysAgo(days),
    temp_answers_attributes: [
      answered(1, Math.round(temperature * 10) - 339),
      answered(2, 112 + (place === 1 ? 20 : 7)),
      answered(3, temperature > 37.5 ? 138 : 136),
      ...(temperature > 37.5 ? [answered(4, 142, 144)] : []),
    ],
  }));
