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
