import type { ChangedInterviewAnswers, InterviewQuestion, NewInterviewAnswers } from '@/api/rails/vaccine';
import type { AnswerChoice } from '@/app/stores/consultation';
import type { Answer } from '@/ui/answers/useChatAnswer';

type Entry = NewInterviewAnswers['vaccinated_medical_interviews'][number];
type Row = ChangedInterviewAnswers['vaccinated_medical_interviews'][number];

export const toChoice = ({ answer_id, answer_text }: InterviewQuestion['answers'][number]): AnswerChoice => ({
  id: answer_id,
  title: answer_text,
});

/** What a question was answered with earlier; a comment alone is no answer. */
export function recorded({ answers, additional_comment }: InterviewQuestion): Partial<Answer> {
  const choices = answers.filter(({ is_answered_flg }) => is_answered_flg).map(toChoice);
  return { choices, freeText: choices.length ? (additional_comment ?? '') : '' };
}

/** The first two questions, and the last one, about the symptoms, unless the second was answered with "no". */
export function askedQuestions(
  questions: readonly InterviewQuestion[],
  given: readonly Answer[],
  no: string,
): InterviewQuestion[] {
  const hasSymptoms = given[1] && given[1].choices[0]?.title !== no;
  return [...questions.slice(0, 2), ...(hasSymptoms ? questions.slice(2).slice(-1) : [])];
}

/** The answers as they are sent. Symptoms that nobody was asked about are none. */
export function entriesOf(
  questions: readonly InterviewQuestion[],
  asked: readonly InterviewQuestion[],
  given: readonly Answer[],
): Entry[] {
  const entries = asked.map(({ question_id }, index) => ({
    question_id,
    answer_ids: (given[index]?.choices ?? []).map(({ id }) => ({ answer_id: id })),
    additional_comment: given[index]?.freeText ?? '',
  }));
  const symptoms = questions.at(-1)!;
  if (asked.includes(symptoms)) return entries;
  return [...entries, { question_id: symptoms.question_id, answer_ids: [], additional_comment: '' }];
}

/** The same for answers that are stored already: each takes the next stored row, and what is left over is cleared. */
export function changedRows(questions: readonly InterviewQuestion[], entries: readonly Entry[]): Row[] {
  const stored = questions
    .flatMap(({ answers }) => answers)
    .flatMap(({ vaccinated_medical_interview_id }) => vaccinated_medical_interview_id ?? []);
  const rows = entries.flatMap(({ question_id, answer_ids, additional_comment }) =>
    answer_ids.map(({ answer_id }) => ({ answer_id, question_id, additional_comment })),
  );
  const cleared = {
    answer_id: null,
    question_id: entries.at(-1)!.question_id,
    additional_comment: '',
  };
  return Array.from({ length: Math.max(rows.length, stored.length) }, (_, index) => ({
    vaccinated_medical_interview_id: stored[index] ?? null,
    ...(rows[index] ?? cleared),
  }));
}
