import type { AnswerChoice, AnswerRecord } from '@/app/stores/consultation';
import { familyQuestion, schoolCheck } from '@/service/seeds/schoolCheck';
import { arrangeSchoolQuestions, schoolAnswer, schoolQuestions } from './schoolQuestions';

const answer = (id: number, ...choices: Partial<AnswerChoice>[]): AnswerRecord => ({
  id,
  choices: choices.map((choice) => ({ id: 0, title: '', ...choice })),
  freeText: '',
  images: [],
});
const given = (answers: Record<number, number>) =>
  Object.entries(answers).map(([question, option]) => answer(Number(question), { id: option }));

/** [asked for the temperature from the start, the first option of each answered question, what is asked] */
const cases: [boolean | undefined, Record<number, number>, number[]][] = [
  [true, {}, [3, 4, 1, 2, 5, 6, 7, 8]],
  [true, { 3: 136 }, [3, 1, 2, 5, 6, 7, 8]],
  [undefined, { 3: 137 }, [3, 4, 5, 6, 7, 8]],
  [false, {}, [3, 4, 5, 6, 7, 8]],
  [false, { 3: 137 }, [3, 4, 1, 2, 5, 6, 7, 8]],
  [false, { 3: 136 }, [3, 5, 6, 7, 8]],
  [false, { 3: 136, 7: 164 }, [3, 5, 6, 7, 1, 2, 8]],
  [false, { 3: 136, 7: 165 }, [3, 5, 6, 7]],
  [false, { 3: 136, 5: 257 }, [3, 5, 6]],
  [true, { 6: 161 }, [3, 4, 1, 2, 5, 6, 31, 7, 8]],
  [true, { 6: 162 }, [3, 4, 1, 2, 5, 6, 7, 8]],
];

test.each(cases)('with the temperature %s and the answers %j it asks %j', (isTemperature, answers, asked) => {
  const questions = schoolQuestions(schoolCheck, isTemperature, [familyQuestion]);
  const shown = arrangeSchoolQuestions(questions, given(answers)).filter(({ isShow }) => isShow);
  expect(shown.map(({ id }) => id)).toEqual(asked);
});

test('each kind of answer is posted in its own form', () => {
  const temperature = { id: 1, tempId: 21 };
  const values = [
    schoolAnswer(answer(1, temperature), 'selection'),
    schoolAnswer(answer(1, temperature), 'numeric'),
    schoolAnswer(answer(4, { id: 141 }, { id: 144 }), 'checkbox'),
    schoolAnswer(answer(9), 'selection'),
    schoolAnswer({ ...answer(42), freeText: '2024-5-1' }, 'date'),
  ].map(({ value, comment }) => [value, comment]);
  expect(values).toEqual([
    [21, ''],
    [[21], ''],
    [[141, 144], ''],
    [[], ''],
    ['2024-5-1', null],
  ]);
});
