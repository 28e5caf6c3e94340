import type { FeedbackQuestion } from '@/api/rails/support';

/** The answers by the ids of their questions: a rating is a number, a comment a text. */
export type FeedbackAnswers = Record<number, number | string | undefined>;

/** Each question's own answer; the half that it doesn't ask for comes from the latest question that does. */
export function feedbackBody(questions: readonly FeedbackQuestion[], answers: FeedbackAnswers) {
  const given = questions.map(({ id }) => answers[id]);
  const rating = given.findLast((answer) => typeof answer === 'number');
  const comment = given.findLast((answer) => typeof answer === 'string') ?? '';
  if (rating === undefined) return undefined;
  return {
    app_feed_back_answer: questions.map(({ id, q_type }) => {
      const answer = answers[id];
      return {
        application_feed_back_question_id: id,
        answer_text: q_type === 1 ? String(answer ?? '') : comment,
        answer_rate: typeof answer === 'number' ? answer : rating,
      };
    }),
  };
}
