import type { QuestionnaireQuestion } from '@/api/rails/questionnaire';
import { answerAttribute, answeredQuestions, askedQuestions, type GivenAnswer } from './questions';

const question = (id: number, more: Partial<QuestionnaireQuestion> = {}): QuestionnaireQuestion => ({
  id,
  question_content: '',
  question_summary: '',
  question_position: id,
  answer_type: 'radio',
  is_required: true,
  is_answer_link_question: true,
  questionnaire_answers: [],
  ...more,
});
/** Two options, of which the second leads on. */
const withFollowUp = (id: number, followUp: QuestionnaireQuestion, more = {}) =>
  question(id, {
    questionnaire_answers: [
      { id: id * 10, answer_text: '', is_other: false },
      { id: id * 10 + 1, answer_text: '', is_other: false, link_questionnaire_question: followUp },
    ],
    ...more,
  });
const questionnaire = (...questionnaire_questions: QuestionnaireQuestion[]) => ({
  title: '',
  explanation: '',
  questionnaire_questions,
});
const chosen = (...ids: number[]): GivenAnswer => ({
  choices: ids.map((id) => ({ id, title: '' })),
  freeText: '',
});

const linked = questionnaire(question(2), withFollowUp(1, withFollowUp(8, question(9))));

test.each([
  ['none', linked, [], [1, 2]],
  ['one without a follow-up', linked, [chosen(10)], [1, 2]],
  ['two with a follow-up each', linked, [chosen(11), chosen(81)], [1, 8, 9, 2]],
  [
    'one of a kind whose links count for nothing',
    questionnaire(withFollowUp(1, question(8), { answer_type: 'checkbox' })),
    [chosen(11)],
    [1],
  ],
  ['none, where the list is left out', { title: '', explanation: '' }, [], []],
])('answers lead through the questions: %s', (_name, asked, answers, ids) => {
  expect(askedQuestions(asked, answers).map(({ id }) => id)).toEqual(ids);
});

test('an answer is posted with its comment, and an empty one as such', () => {
  const text = question(1, { answer_type: 'text' });
  expect([
    answerAttribute(question(1), { ...chosen(3, 5), freeText: '水泳' }),
    answerAttribute(question(1), chosen()),
    answerAttribute(text, { choices: [], freeText: 'はい' }),
    answerAttribute(text, chosen()),
  ]).toEqual([
    { questionnaire_question_id: 1, questionnaire_answer_id: [3, 5], text: '水泳' },
    { questionnaire_question_id: 1, questionnaire_answer_id: [], text: '未回答' },
    { questionnaire_question_id: 1, questionnaire_answer_id: [], text: 'はい' },
    { questionnaire_question_id: 1, questionnaire_answer_id: [], text: '未回答' },
  ]);
});

test('an answered questionnaire shows the answered questions alone, and nothing when answers have no question', () => {
  const detail = (id: number, ...ids: (number | null)[]) => ({
    questionnaire_question_id: id,
    questionnaire_answer_id: ids,
    text: null,
  });
  const shown = answeredQuestions(linked, [detail(8, 80), detail(1, 11), detail(2, null), detail(9)]);
  expect(shown.map((one) => one.question.id)).toEqual([1, 8]);
  expect(answeredQuestions(linked, [detail(1, 11), detail(77, 1)])).toEqual([]);
});
