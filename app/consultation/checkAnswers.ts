import type { CheckAnswerAttribute } from '@/api/rails/dailyChecks';
import type { AnswerRecord } from '@/app/stores/consultation';

/** The answers of a check as they are posted; measured values go by the ids of their wheels. */
const attributes =
  (measured: readonly number[]) =>
  (answers: readonly AnswerRecord[]): CheckAnswerAttribute[] =>
    answers.map(({ id, choices, freeText }) => ({
      answer_id: choices.map((choice) => (measured.includes(id) ? (choice.tempId ?? choice.id) : choice.id)),
      question_id: id,
      question_number: id,
      additional_comment: freeText,
    }));

export const bodyTempAnswer = attributes([1, 2]);
export const healthConditionAnswer = attributes([1, 3, 5, 6]);
