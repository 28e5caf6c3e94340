import type { MentalCheckRequest } from '@/api/rails/mentalCheck';
import { option, type Texts } from './temperature';
import { daysAgo } from './time';

const often = (first: number) => [
  option(first, 'よくある', 'Often'),
  option(first + 1, 'ときどきある', 'Sometimes'),
  option(first + 2, 'ほとんどない', 'Hardly ever'),
];

export const mentalQuestions: { id: number; text: Texts; options: { id: number; text: Texts }[] }[] = [
  { id: 1, text: { ja: 'よく眠れないことがありますか？', en: 'Do you sleep badly?' }, options: often(11) },
  {
    id: 2,
    text: {
      ja: '学校に行きたくないと思うことがありますか？',
      en: 'Do you feel like staying away from school?',
    },
    options: often(21),
  },
];

/** A request to one member; it is open until it has been answered. */
export interface SentMentalCheck extends MentalCheckRequest {
  patientId: number;
}

export const seedMentalChecks = (): SentMentalCheck[] => {
  const request = (id: number, title: string, sent: number, due: number): SentMentalCheck => ({
    mental_check_request_id: id,
    mental_request_title: title,
    start_time: daysAgo(sent).toISOString(),
    end_time: daysAgo(due).toISOString(),
    rquester_name: 'みどり学園小学校',
    patientId: 602,
  });
  return [request(71, '冬休み前のこころの健康観察', 1, -7), request(72, '11月のこころの健康観察', 9, 1)];
};

/** What a result says, by the question. */
export const mentalCategories: Record<number, { name: string; good: string; worrying: string }> = {
  1: {
    name: '睡眠',
    good: 'よく眠れているようです。',
    worrying: 'あまり眠れていないようです。**早めに休む**ようにしましょう。',
  },
  2: {
    name: '学校生活',
    good: '学校で楽しく過ごせているようです。',
    worrying: '学校のことで悩みがあるようです。**身近な大人**に話してみましょう。',
  },
};

/** Of a pupil whose school takes requests for a talk, and of one whose school has a counsellor alone. */
export const seedAnsweredMentalChecks = () =>
  [
    { id: 790, patientId: 602, rquester_name: 'みどり学園小学校' },
    { id: 791, patientId: 703, rquester_name: 'あさひ中学校' },
  ].map((answered) => ({
    ...answered,
    mental_check_request_id: 70,
    mental_request_title: '夏休み明けのこころの健康観察',
    start_time: daysAgo(90).toISOString(),
    end_time: daysAgo(80).toISOString(),
    at: daysAgo(88),
    answers: [
      { mental_check_question_id: 1, mental_check_answer_id: 11 },
      { mental_check_question_id: 2, mental_check_answer_id: 23 },
    ],
  }));
