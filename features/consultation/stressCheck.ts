import type { StressCheckGroup, StressCheckQuestion, StressCheckRecord } from '@/api/rails/dailyChecks';
import type { DiseaseQuestion } from '@/api/rails/diseases';
import { QuestionTypeId } from '@/app/consultation/questions';
import type { AnsweredQuestion, AnswerRecord } from '@/app/stores/consultation';

/** The two forms of the check; the last question depends on the answers given in the last group. */
export const stressChecks = {
  StressCheck: { version: '1', lastGroup: 5 },
  MiniStressCheck: { version: '2', lastGroup: 4 },
} as const;

export type StressCheckType = keyof typeof stressChecks;

export const isStressCheck = (kind = ''): kind is StressCheckType => kind in stressChecks;

interface Section {
  title: string;
  parent_id?: number;
  group_questions: StressCheckQuestion[];
}

/** The questions as cards, under the headings of their groups. */
export function convertStressCheckQuestionsToChatbot(
  groups: readonly StressCheckGroup[],
  type: StressCheckType,
): DiseaseQuestion[] {
  const { lastGroup } = stressChecks[type];
  return groups
    .flatMap(({ title, group_questions = [], sub_groups = [] }): Section[] =>
      group_questions.length ? [{ title, group_questions }] : sub_groups,
    )
    .flatMap(({ title, parent_id, group_questions }) =>
      group_questions.map((question, index) => ({
        header: index === 0 ? title : '',
        id: question.id,
        title: question.title,
        question_type_id:
          question.group_position === lastGroup && question.position !== 1
            ? QuestionTypeId.severalOptions
            : QuestionTypeId.oneOption,
        group_id: parent_id ?? question.group_id,
        group_position: question.group_position,
        que_position: question.position,
        position: question.position,
        answers: question.group_answers.map(({ id, group_question_id, title, position, point }) => ({
          id,
          question_id: group_question_id,
          title,
          sub_answers: [],
          position,
          point,
        })),
      })),
    );
}

/** The cards that are asked after an answer in the last group: with "no" there is nothing to go into. */
export function cardsAfterLastGroup(
  shown: readonly DiseaseQuestion[],
  all: readonly DiseaseQuestion[],
  answer: AnswerRecord,
): DiseaseQuestion[] {
  const last = all.slice(-1);
  const question = all.find(({ id }) => id === answer.id);
  const options = question?.question_type_id === QuestionTypeId.oneOption ? question.answers : undefined;
  // In other languages known by its place.
  const no = options?.find(({ title }) => title === 'いいえ') ?? options?.at(1);
  const withoutLast = shown.filter((card) => !last.includes(card));
  return no && answer.choices[0]?.id === no.id ? withoutLast : [...withoutLast, ...last];
}

export function stressCheckRecord(
  answered: readonly AnsweredQuestion[],
  type: StressCheckType,
  language: string,
): StressCheckRecord {
  const { version, lastGroup } = stressChecks[type];
  return {
    stress_check_language: language,
    version,
    stress_check_answers_attributes: answered.flatMap(({ answer, group_id, questionId, que_position }) => {
      const chosen = answer.choices.at(-1);
      if (!chosen) return [];
      return {
        ans_position: chosen.position ?? 0,
        ans_value: chosen.point ?? 0,
        group_answer_id: chosen.id,
        group_id,
        ans_text: 'true',
        group_question_id: questionId,
        que_position,
      };
    }),
    ans_text: answered
      .filter(({ group_position }) => group_position === lastGroup)
      .flatMap(({ answer }) => answer.choices.map(({ title }) => title))
      .join(' , '),
  };
}
