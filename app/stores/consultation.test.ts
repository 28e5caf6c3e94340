import {
  checkoutOf,
  consultationReducer,
  initialConsultation,
  type ConsultationAction,
} from './consultation';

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

test('a new condition takes nothing of the last one along', () => {
  const used = { ...initialConsultation, parentDiseaseId: 1, bodySectionId: 2, bodyPartId: 3, previousId: 4 };
  const next = consultationReducer(used, { type: 'UPDATE_PARENT_DISEASE_ID', id: 5 });
  expect([next.bodySectionId, next.bodyPartId, next.previousId]).toEqual([undefined, undefined, undefined]);
});

const member = (id: number): ConsultationAction => ({
  type: 'SELECTED_PATIENT',
  patient: { id } as never,
  start: { designatedDoctorId: 51 },
});
const condition = (id: number): ConsultationAction => ({ type: 'UPDATE_DISEASE_ID', id });

test('what was chosen at the checkout is kept for a corrected answer, not for another member or condition', () => {
  const chosen = { doctorChoice: 'favorite', consultationPriceId: 5 } as const;
  const after = (...next: ConsultationAction[]) =>
    checkoutOf(run(member(101), condition(301), { type: 'UPDATE_CHECKOUT', ...chosen }, ...next));
  const fromPage = { doctorChoice: 'specific', designatedDoctorId: 51 };
  expect(after(...give(0, 9), condition(301))).toMatchObject(chosen);
  expect(after(condition(302))).toEqual(fromPage);
  expect(after(member(102), condition(301))).toEqual(fromPage);
});

test('whoever describes it anew is still told that it may have arrived, another member is not', () => {
  const warning = 'It may have arrived.';
  const lost: ConsultationAction = { type: 'UNANSWERED', patientId: 101, warning };
  const after = (...next: ConsultationAction[]) => {
    const { patient, warnings } = run(member(101), condition(301), ...next);
    return warnings[patient!.id];
  };
  expect(after(lost, condition(302))).toBe(warning);
  expect(after(lost, member(102))).toBeUndefined();
  expect(after(member(102), lost, member(101))).toBe(warning);
});

test('a malformed action is refused', () => {
  expect(() => run({ type: 'UPDATE_DISEASE_TYPE', diseaseType: '' as never })).toThrow(
    'Invalid action received.',
  );
});
