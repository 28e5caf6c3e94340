import type { AnswerOption } from '@/api/rails/diseases';
import type { PreInterviewAnswerBody, PreInterviewQuestion } from '@/api/rails/onlineMedical';
import { inJapan } from '@/app/helpers/japanTime';
import { isSkipped, noAnswer, type Answer } from '@/ui/answers/useChatAnswer';

interface PreInterviewOption extends AnswerOption {
  requireComment: boolean;
}

/** Its text is a comment, or the value that was asked for. */
export interface PreInterviewAnswer extends Answer {
  /** Of the question */
  id: number;
  questionOptionType: string;
}

const isNumeric = (type: string) => type === 'numeric' || type === 'numeric_range';
const isDate = (type: string) => type === 'date' || type === 'timestamp';

/** The question's options as the answer cards take them. */
export const optionsOf = ({ options }: PreInterviewQuestion): PreInterviewOption[] =>
  options.map(({ id, option_text, additional_info }) => ({
    id,
    title: option_text,
    requireComment: additional_info?.answer_type === 'free_text',
  }));

/** As it was sent: a server may keep a day as its first moment, and any moment in another time zone. */
function dateText(type: string, kept: string) {
  if (!/^\d{4}-\d\d-\d\dT/.test(kept)) return kept;
  return inJapan(kept).format(type === 'date' ? 'YYYY-MM-DD' : 'YYYY-MM-DDTHH:mm:ss+09:00');
}

/** The answer that the server holds; nothing for a question that it holds none of. */
export function storedAnswer(question: PreInterviewQuestion): PreInterviewAnswer | undefined {
  const { id, option_type, current_answers: rows = [], options } = question;
  const choices = rows.flatMap(({ selected_option_id }) => {
    const option = options.find((one) => one.id === selected_option_id);
    return option ? { id: option.id, title: option.option_text } : [];
  });
  const isValue = isNumeric(option_type) || isDate(option_type);
  const [{ date_value, numeric_value, free_text } = {}] = rows;
  const comment = rows.find((row) => row.free_text)?.free_text;
  const date = date_value && dateText(option_type, date_value);
  const freeText = isValue ? date || numeric_value || free_text : comment;
  if (!freeText && (isValue || !choices.length)) return undefined;
  return { ...noAnswer, id, questionOptionType: option_type, choices, freeText: String(freeText ?? '') };
}

/** The answers as they are saved; what was skipped stays out. */
export const bodyTempAnswer = (answers: readonly PreInterviewAnswer[]): PreInterviewAnswerBody => ({
  pre_interview: answers
    .filter((answer) => !isSkipped(answer))
    .map(({ id, questionOptionType: type, choices, freeText }) => ({
      option_ids: choices.length > 1 ? choices.map((choice) => choice.id) : undefined,
      option_id: choices.length === 1 ? choices[0]?.id : undefined,
      question_id: id,
      question_number: id,
      free_text: isNumeric(type) ? '' : freeText,
      numeric_value: isNumeric(type) && freeText ? Number(freeText) : undefined,
      date_value: isDate(type) && freeText ? freeText : undefined,
    })),
});

/** Keeps one answer a question, in the place of the first. */
export function withAnswer(
  answers: readonly PreInterviewAnswer[],
  answer: PreInterviewAnswer,
): readonly PreInterviewAnswer[] {
  return answers.some(({ id }) => id === answer.id)
    ? answers.map((held) => (held.id === answer.id ? answer : held))
    : [...answers, answer];
}
