import {
  IntentionQuestionType,
  type IntentionAnswerRecord,
  type IntentionHistoryBody,
  type IntentionQuestion,
} from '@/api/rails/onlineMedical';

/** The answer to one question while it is edited. */
export interface IntentionAnswerEntry {
  intention_question_id: number;
  comment: string;
  /** A comment stays while its option is unticked and ticked again. */
  intention_answers: { id: number; comment: string; isChecked: boolean }[];
}

const isSelect = ({ question_type }: IntentionQuestion) => question_type === IntentionQuestionType.SELECT;

export const toEntry = (
  { id }: Pick<IntentionQuestion, 'id'>,
  answered?: IntentionAnswerRecord,
): IntentionAnswerEntry => ({
  intention_question_id: id,
  comment: answered?.comment ?? '',
  intention_answers: (answered?.intention_answers ?? []).map((option) => ({
    id: option.id,
    comment: option.comment ?? '',
    isChecked: true,
  })),
});

/** In an order of their own: an option that is ticked again says the same. */
const chosenOf = (entry: IntentionAnswerEntry) =>
  entry.intention_answers.filter(({ isChecked }) => isChecked).sort((one, other) => one.id - other.id);

export const hasContent = (entry: IntentionAnswerEntry) => entry.comment !== '' || chosenOf(entry).length > 0;

/** A chosen option asks for a comment; of several options each has its own. */
export function lacksComment(question: IntentionQuestion, entry: IntentionAnswerEntry): boolean {
  return chosenOf(entry).some(({ id, comment }) => {
    const option = question.intention_answers.find((one) => one.id === id);
    return option?.is_comment_required === true && !(isSelect(question) ? entry.comment : comment);
  });
}

/**
 * Whether the question can be saved by itself: an answer, or one emptied that must no longer stand. What stands there is
 * unknown after a save without an answer.
 */
export const canSave = (
  question: IntentionQuestion,
  entry: IntentionAnswerEntry,
  standing?: IntentionAnswerEntry,
) =>
  (hasContent(entry) || !standing || hasContent(standing)) &&
  (entry.comment !== '' || !lacksComment(question, entry));

/** An answer that was changed here */
export interface ChangedWish {
  question: IntentionQuestion;
  entry: IntentionAnswerEntry;
}

export const toQuestionAnswer = (
  question: IntentionQuestion,
  entry: IntentionAnswerEntry,
): IntentionHistoryBody['question_answers'][number] => ({
  intention_question_id: question.id,
  comment: entry.comment,
  intention_answers: chosenOf(entry).map(({ id, comment }) =>
    isSelect(question) ? { intention_answer_id: id } : { intention_answer_id: id, comment },
  ),
});

/** Whether an answer differs from the one that stands there, which is unknown after a save without an answer. */
export const isChangedWish = ({ question, entry }: ChangedWish, standing?: IntentionAnswerEntry) =>
  !standing ||
  JSON.stringify(toQuestionAnswer(question, entry)) !== JSON.stringify(toQuestionAnswer(question, standing));
