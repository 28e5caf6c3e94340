import { consultationReducer, initialConsultation, type ConsultationAction } from './consultation';

const answer = (id: number, ...options: number[]) => ({
  id,
  choices: options.map((option) => ({ id: option, title: `${option}` })),
  freeText: '',
  images: [],
});
const give = (answerIndex: number, id = answerIndex, ...options: number[]): ConsultationAction[] => [
  {
    type: 'UPDATE_QUESTION_ANSWER',
    answer: answer(id, ...options),
    answerIndex,
    questionTitle: `Q${answerIndex}`,
    questionId: answerIndex,
    que_position: answerIndex,
    group_id: 0,
    group_position: 0,
    questionTypeId: 1,
  },
  { type: 'UPDATE_ANSWER', answer: answer(id, ...options), answerIndex },
];
const run = (...actions: ConsultationAction[]) => actions.reduce(consultationReducer, initialConsultation);

test('an answer given again replaces the earlier one, and a gap stays a hole in both lists', () => {
  const again = run(...give(0), ...give(1), ...give(2), ...give(1, 9));
  expect(again.answers.map((entry) => entry?.id)).toEqual([0, 9, 2]);
  expect(again.questions.map((entry) => entry?.answer.id)).toEqual([0, 9, 2]);

  const gap = run(...give(0), ...give(3));
  expect(gap.answers.map((entry) => entry?.id)).toEqual([0, undefined, undefined, 3]);
  expect(gap.questions.map((entry) => entry?.questionId)).toEqual([0, undefined, undefined, 3]);
});

test('changing an answer to the last option ends the temperature check there', () => {
  const ten = run(...Array.from({ length: 10 }, (_, index) => give(index)).flat());
  const change = (answerIndex: number) =>
    consultationReducer(ten, { type: 'UPDATE_ANSWER_BODY_TEMP', answer: answer(1, 165), answerIndex });
  expect(change(6).answers).toHaveLength(7);
  expect(change(4).answers).toHaveLength(10);
  expect(change(10).answers).toHaveLength(11);
});

test('a new condition takes nothing of the last one along; a reset keeps the operation settings', () => {
  const settings = [{ company_id: 1 }] as never;
  const used = run(
    { type: 'UPDATE_OPERATION_SETTINGS', operationSettings: settings },
    { type: 'UPDATE_CONSULTATION_INFO', id: 1, bodySectionId: 2, bodyPartId: 3, previousId: 4 },
  );
  const next = consultationReducer(used, { type: 'UPDATE_PARENT_DISEASE_ID', id: 5 });
  expect([next.bodySectionId, next.bodyPartId, next.previousId]).toEqual([undefined, undefined, undefined]);
  expect(consultationReducer(used, { type: 'RESET' })).toEqual({
    ...initialConsultation,
    operationSettings: settings,
  });
});

test('a malformed action is refused', () => {
  expect(() => run({ type: 'UPDATE_DISEASE_TYPE', diseaseType: '' as never })).toThrow(
    'Invalid action received.',
  );
});
