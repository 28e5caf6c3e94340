import type { CheckAnswerAttribute } from '@/api/rails/dailyChecks';
import type { AnswerRecord } from '@/app/stores/consultation';

/** The answers of a temperature check as they are posted. */
export function bodyTempAnswer(answers: readonly AnswerRecord[]): CheckAnswerAttribute[] {
  return answers.map(({ id, choices, freeText }) => {
    const isValue = id === 1 || id === 2;
    return {
      answer_id: choices.map((choice) => (isValue ? (choice.tempId ?? choice.id) : choice.id)),
      question_id: id,
      question_number: id,
      additional_comment: freeText,
    };
  });
}
