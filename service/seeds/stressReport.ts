/*
 * Supplies sample stress checks and builds the report for a check. The seeds hold a date, a
 * version and a grade letter but no results; `stressReport` derives these from the letter and
 * takes its texts from `sections` in the language asked for. Nothing is random, so equal arguments
 * give equal reports.
 */
import type { StressCheckReport } from '@/api/rails/dailyChecks';
import { daysAgo } from './time';

/** In Japanese and in English */
type Text = [ja: string, en: string];

/**
 * The ISO string is in UTC, so its first ten characters are the calendar day in UTC.
 */
const dayAgo = (days: number) => daysAgo(days).toISOString().slice(0, 10);

/** Newest first: a graded mini check, and a full one whose result never came. */
export const seedStressChecks = () => [
  {
    id: 702,
    patientId: 101,
    version: '2',
    date: dayAgo(70),
    stress_check_language: 'jp',
    section_type: 'C',
  },
  {
    id: 701,
    patientId: 101,
    version: '1',
    date: dayAgo(245),
    stress_check_language: 'jp',
    section_type: '',
  },
];

/**
 * The report picks from each pair by `language`, 0 or 1, so Japanese has to stay first.
 */
const sections: { title: Text; comment: Text; results: Text[] }[] = [
  {
    title: ['仕事のストレス', 'Stress at work'],
    comment: [
      '仕事の量がやや多いようです。**こまめに休憩**をとりましょう。',
      'You seem to have rather much to do. **Take short breaks** often.',
    ],
    results: [
      ['仕事の量', 'Amount of work'],
      ['仕事の質', 'Demands of the work'],
      ['体への負担', 'Physical strain'],
      ['仕事の裁量', 'Control over the work'],
      ['技能の活用', 'Use of skills'],
      ['仕事の適性', 'Suitability'],
      ['働きがい', 'Worth of the work'],
    ],
  },
  {
    title: ['心と体の反応', 'Mind and body'],
    comment: ['疲れがたまっているようです。', 'You seem to be tired.'],
    results: [
      ['活気', 'Energy'],
      ['イライラ感', 'Irritability'],
      ['疲労感', 'Fatigue'],
      ['不安感', 'Worry'],
      ['体の不調', 'Physical complaints'],
    ],
  },
  {
    title: ['周りのサポート', 'Support'],
    comment: ['相談できる人がいます。', 'There are people you can talk to.'],
    results: [
      ['上司', 'Superiors'],
      ['同僚', 'Colleagues'],
      ['家族・友人', 'Family and friends'],
    ],
  },
];

export function stressReport(
  { date, section_type }: { date: string; section_type: string },
  language: 0 | 1,
): StressCheckReport {
  // E gives 1, D 2, C 3, B 4 and A 5. The results add their place modulo 3 and stop at 5, so C
  // yields 3, 4, 5, 3, 4 and A yields 5 throughout.
  const worst = 'EDCBA'.indexOf(section_type) + 1;
  return {
    date,
    stress_comment: [
      '今の調子を保つために、**睡眠と運動**を心がけましょう。',
      'To stay well, look after your **sleep and exercise**.',
    ][language]!,
    commnets: sections.map(({ title, comment, results }) => ({
      section_title: title[language],
      section_type,
      comment: comment[language],
      graph_data: [
        {
          data: results.map((text, place) => ({
            result_text: text[language],
            result_value: Math.min(5, worst + (place % 3)),
          })),
        },
      ],
    })),
  };
}
