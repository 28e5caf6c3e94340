import type { TestHealthCheckAnswer, TestHealthCheckQuestion } from '@/api/rails/checkPCR';

/** The last question, which can be left unanswered. */
export const LAST_QUESTION = 16;

/** After these options a question of its own follows, or is left out; elsewhere the next one follows. */
const branches: Record<number, { options: number[]; next: number; otherwise: number }> = {
  1: { options: [1], next: 4, otherwise: 2 },
  4: { options: [84], next: 6, otherwise: 5 },
  7: { options: [97], next: 9, otherwise: 8 },
  9: { options: [103, 104], next: 10, otherwise: 11 },
  11: { options: [105], next: 13, otherwise: 12 },
  13: { options: [107], next: 15, otherwise: 14 },
};

interface Answered<Question> {
  questions: readonly Question[];
  answerSelected: Pick<TestHealthCheckAnswer, 'question_number' | 'answer_id'>;
}

/** The questions to show after an answer. */
export function setNextQuestion<Question extends Pick<TestHealthCheckQuestion, 'question_number'>>({
  questions,
  answerSelected: { question_number, answer_id },
}: Answered<Question>): Question[] {
  const branch = branches[question_number];
  const next = !branch
    ? question_number + 1
    : branch.options.some((option) => option === answer_id[0])
      ? branch.next
      : branch.otherwise;
  return questions.filter((question) => question.question_number === next);
}

/** Whether a question can be answered again: the one before the newest, and the last of all. */
export const setShowEdit = ({
  currentQuestionNumber,
  showQuestions,
}: {
  currentQuestionNumber: number;
  showQuestions: readonly Pick<TestHealthCheckQuestion, 'question_number'>[];
}) =>
  currentQuestionNumber === LAST_QUESTION ||
  showQuestions.findLast(({ question_number }) => question_number < showQuestions.at(-1)!.question_number)
    ?.question_number === currentQuestionNumber;
