import type { CheckQuestion } from '@/api/rails/dailyChecks';
import type { AnswerOption, DiseaseQuestion } from '@/api/rails/diseases';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import { QuestionTypeId } from '@/app/consultation/questions';
import type { AnswerRecord } from '@/app/stores/consultation';

/** The card whose answer decides what else is asked. */
export const CONDITION_INDEX = 2;
const FINE_OPTION = 136;

const types = [
  QuestionTypeId.values,
  QuestionTypeId.values,
  QuestionTypeId.severalDetails,
  QuestionTypeId.severalOptions,
];

/** The questions about a value have no options on the server; the wheels know these by their titles. */
const valueOptions: AnswerOption[] = [
  { id: 1, question_id: 1, title: '体温', position: 1 },
  { id: 2, question_id: 2, title: '時間', position: 2 },
];

/** The server lists the options of this question from the last to the first. */
const REVERSED_QUESTION = 6;

/** The heading and the language of the questions, by the display language; any other counts as Japanese. */
export const temperatureTitles: Record<string, string> = {
  ja: '体温チェック',
  en: 'Body temperature check',
  zh: '体温检查',
  hi: 'तापमान की जाँच',
  vi: 'Kiểm tra nhiệt độ cơ thể',
  pt: 'Verificação da temperatura corporal',
};

export function temperatureQuestionsArray(questions: readonly CheckQuestion[]): DiseaseQuestion[] {
  return questions.map(({ id, question_text, question_number, options = [] }, index) => {
    const answers = valueOptions[index]
      ? [valueOptions[index]]
      : options.map((option) => ({
          id: option.id,
          question_id: option.id,
          title: option.answer_text,
          position: option.id,
        }));
    return {
      id,
      disease_id: id,
      parent_id: id,
      title: question_text,
      position: question_number,
      image: '',
      question_type_id: types[index] ?? QuestionTypeId.oneDetail,
      answers: id === REVERSED_QUESTION ? answers.reverse() : answers,
    };
  });
}

/** The cards that are asked after the answer to the condition card. */
export function cardsAfterCondition(
  all: readonly DiseaseQuestion[],
  { choices }: AnswerRecord,
  patient?: ConsultationPatient,
): DiseaseQuestion[] {
  const first = all.slice(0, CONDITION_INDEX + 1);
  if (choices[0]?.id !== FINE_OPTION) return [...all];
  const reportsAttendance = patient?.attendence_setting || patient?.family_condition_setting;
  return reportsAttendance ? [...first, ...all.slice(CONDITION_INDEX + 2)] : first;
}

/** How many cards the counter announces: the fourth counts only once it is asked. */
export function announcedCards(shown: readonly DiseaseQuestion[], all: readonly DiseaseQuestion[]): number {
  const optional = all[CONDITION_INDEX + 1];
  return shown.some((card) => card === optional) ? all.length : all.length - 1;
}
