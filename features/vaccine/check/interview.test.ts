import type { InterviewQuestion } from '@/api/rails/vaccine';
import { changedRows } from './interview';

const entry = (question_id: number, ...answers: number[]) => ({
  question_id,
  answer_ids: answers.map((answer_id) => ({ answer_id })),
  additional_comment: '',
});

test.each([
  [
    'a row that is left over loses its answer',
    [109],
    [
      [13, 109],
      [14, null],
    ],
  ],
  [
    'each answer keeps a row',
    [109, 110],
    [
      [13, 109],
      [14, 110],
    ],
  ],
  [
    'one too many gets a new row',
    [109, 110, 111],
    [
      [13, 109],
      [14, 110],
      [null, 111],
    ],
  ],
  [
    'no symptoms clear them all',
    [],
    [
      [13, null],
      [14, null],
    ],
  ],
])('%s', (_, symptoms, expected) => {
  const questions = [
    { answers: [11, 12, null, 13, 14].map((id) => ({ vaccinated_medical_interview_id: id })) },
  ];
  const entries = [entry(1, 101), entry(2, 105), entry(3, ...symptoms)];
  const rows = changedRows(questions as InterviewQuestion[], entries);
  expect(rows.map((row) => [row.vaccinated_medical_interview_id, row.answer_id])).toEqual([
    [11, 101],
    [12, 105],
    ...expected,
  ]);
  expect(rows.at(-1)?.question_id).toBe(3);
});
