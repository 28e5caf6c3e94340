import type {
  Questionnaire,
  QuestionnaireAnswerDetail,
  QuestionnaireQuestion,
  QuestionnaireSubmission,
} from '@/api/rails/questionnaire';
import type { Answer } from '@/ui/answers/useChatAnswer';

/** Its text is what was written, or the comment on "other". */
export type GivenAnswer = Pick<Answer, 'choices' | 'freeText'>;

export const NOT_ANSWERED = '未回答';

export const isWritten = ({ answer_type }: QuestionnaireQuestion) =>
  answer_type === 'text' || answer_type === 'multiLine';

const inOrder = (questions: readonly QuestionnaireQuestion[]) =>
  [...questions].sort((one, other) => one.question_position - other.question_position);

/** The questions that these answers lead through, each answer at its question's place. */
export function askedQuestions(
  { questionnaire_questions = [] }: Questionnaire,
  answers: readonly GivenAnswer[],
): QuestionnaireQuestion[] {
  const questions = inOrder(questionnaire_questions);
  answers.forEach(({ choices }, place) => {
    const question = questions[place];
    if (question?.answer_type !== 'radio' || !question.is_answer_link_question) return;
    const followUp = question.questionnaire_answers?.find(
      ({ id }) => id === choices[0]?.id,
    )?.link_questionnaire_question;
    if (followUp) questions.splice(place + 1, 0, followUp);
  });
  return questions;
}

/** An answer as it is posted. */
export const answerAttribute = (
  question: QuestionnaireQuestion,
  { choices, freeText }: GivenAnswer,
): QuestionnaireSubmission['questionnaire_answers_attributes'][number] => ({
  text: isWritten(question) ? freeText || NOT_ANSWERED : choices.length ? freeText : NOT_ANSWERED,
  questionnaire_answer_id: choices.map(({ id }) => id),
  questionnaire_question_id: question.id,
});

/** Every question once, each before those that its options lead to. */
function flattenQuestions(questions: readonly QuestionnaireQuestion[]): QuestionnaireQuestion[] {
  const listed = new Map<number, QuestionnaireQuestion>();
  const add = (question: QuestionnaireQuestion) => {
    if (listed.has(question.id)) return;
    listed.set(question.id, question);
    for (const { link_questionnaire_question: followUp } of question.questionnaire_answers ?? []) {
      if (followUp) add(followUp);
    }
  };
  questions.forEach(add);
  return [...listed.values()];
}

/** The answered questions with their answers; none when the two don't match. */
export function answeredQuestions(
  { questionnaire_questions = [] }: Questionnaire,
  details: readonly QuestionnaireAnswerDetail[] = [],
) {
  const given = details.filter(
    ({ questionnaire_answer_id, text }) => text != null || questionnaire_answer_id?.some((id) => id !== null),
  );
  const answered = inOrder(flattenQuestions(questionnaire_questions)).flatMap((question) => {
    const detail = given.find(({ questionnaire_question_id }) => questionnaire_question_id === question.id);
    return detail ? [{ question, detail }] : [];
  });
  return answered.length === given.length ? answered : [];
}
