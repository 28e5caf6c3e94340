import type {
  AddingQuestion,
  SchoolCheckAnswerItem,
  SchoolCheckQuestion,
} from '@/api/rails/schoolHealthCheck';
import { QuestionTypeId } from '@/app/consultation/questions';
import type { AnswerRecord } from '@/app/stores/consultation';
import {
  applyRules,
  toChoice,
  type ChatbotQuestion,
  type GivenAnswers,
  type VisibilityRule,
} from './chatCheck';

/** Questions that the app knows by their ids. */
const Known = { temperature: 1, time: 2, condition: 3, symptoms: 4, attendance: 5, family: 6, medicine: 7 };
const FINE = 136;
const NO_MEDICINE = 165;

const isMeasured = ({ id }: { id: number }) => id === Known.temperature || id === Known.time;

const rules: VisibilityRule[] = [
  { question: Known.condition, options: [FINE], targets: [Known.symptoms], effect: 'hide' },
  {
    question: Known.attendance,
    options: [157, 158, 159, 179, 217, 218, 219, 220, 257],
    targets: [Known.medicine, 8, 9, 10],
    effect: 'hide',
  },
  { question: Known.medicine, options: [NO_MEDICINE], targets: [8, 9], effect: 'hide' },
  { question: 13, options: [191], targets: [14], effect: 'show' },
  { question: 15, options: [197], targets: [16], effect: 'show' },
  { question: 17, options: [202], targets: [18], effect: 'show' },
  { question: 19, options: [208], targets: [20], effect: 'show' },
];

const typeIds: Record<string, number | undefined> = {
  checkbox: QuestionTypeId.severalOptions,
  facescale: QuestionTypeId.faceScale,
  date: QuestionTypeId.date,
};

function questionType(id: number, { option_type, allow_comment }: SchoolCheckQuestion['question']) {
  if (isMeasured({ id })) return QuestionTypeId.values;
  if (option_type === 'selection' && allow_comment === false) return QuestionTypeId.severalDetails;
  return typeIds[option_type] ?? QuestionTypeId.oneDetail;
}

function optionsOf(id: number, options: SchoolCheckQuestion['question']['options'] = []) {
  const ordered =
    id === Known.symptoms || id === Known.attendance
      ? [...options].sort((one, other) => (one.display_order ?? 1) - (other.display_order ?? 1))
      : id === Known.family
        ? [...options].reverse()
        : options;
  return ordered.map((option) => toChoice(Number(option.id), option.answer_text));
}

function toQuestion({ id: sentId, question }: SchoolCheckQuestion): ChatbotQuestion {
  const id = Number(sentId);
  return {
    id,
    title: question.question_text,
    question_type_id: questionType(id, question),
    option_type: question.option_type,
    placeholder_comment: question.placeholder_comment,
    isShow: true,
    answers: isMeasured({ id }) ? [toChoice(id)] : optionsOf(id, question.options),
  };
}

/**
 * The condition comes first, then the temperature and the hour. `isTemperature` says whether these two are asked from
 * the start (true) or wait for the answers before them (false); otherwise they are never asked.
 */
export function schoolQuestions(
  questions: readonly SchoolCheckQuestion[],
  isTemperature?: boolean,
  added: readonly AddingQuestion[] = [],
): ChatbotQuestion[] {
  const isAboutCondition = ({ id }: ChatbotQuestion) => id === Known.condition || id === Known.symptoms;
  const all = questions.map(toQuestion);
  const measured = typeof isTemperature === 'boolean' ? all.filter(isMeasured) : [];
  return [
    ...all.filter(isAboutCondition),
    ...measured.map((question) => ({ ...question, isShow: isTemperature === true })),
    ...all.filter((question) => !isAboutCondition(question) && !isMeasured(question)),
    ...added.map((question) => ({
      ...toQuestion(question),
      follows: { question: Number(question.parent_question_id), option: Number(question.answer_id) },
    })),
  ];
}

/** Where the temperature and the hour are asked after all, if they were not from the start. */
function placeOfMeasured(questions: readonly ChatbotQuestion[], answers: GivenAnswers): number | undefined {
  const answerTo = (question: number) => answers.find((answer) => answer?.id === question);
  const after = (question: number) => questions.findIndex(({ id }) => id === question) + 1 || undefined;
  const condition = answerTo(Known.condition);
  if (!condition) return undefined;
  if (condition.choices[0]?.id !== FINE) return after(Known.symptoms);
  const medicine = answerTo(Known.medicine);
  return medicine && medicine.choices[0]?.id !== NO_MEDICINE ? after(Known.medicine) : undefined;
}

/** The questions as these answers ask for them: some wait for another's answer, some follow one of its options. */
export function arrangeSchoolQuestions(
  questions: readonly ChatbotQuestion[],
  answers: GivenAnswers,
): ChatbotQuestion[] {
  const all = applyRules(questions, answers, rules);
  const waiting = all.filter((question) => isMeasured(question) && !question.isShow);
  const arranged = all.filter((question) => !question.follows && !waiting.includes(question));
  const place = placeOfMeasured(arranged, answers);
  if (place) arranged.splice(place, 0, ...waiting.map((question) => ({ ...question, isShow: true })));

  for (const answer of answers) {
    if (!answer) continue;
    const parent = arranged.findIndex(({ id }) => id === answer.id);
    const followUps = all.filter(
      ({ follows }) => follows?.question === answer.id && follows.option === answer.choices[0]?.id,
    );
    // The last one stands right after its parent.
    if (parent >= 0) arranged.splice(parent + 1, 0, ...followUps.reverse());
  }
  return arranged;
}

const singleValued = ['facescale', 'selection', 'absent_reasons'];

function valueAnswerByOptionType({ id, choices, freeText }: AnswerRecord, optionType = '') {
  if (optionType === 'date') return freeText;
  const ids = choices.map((choice) => (isMeasured({ id }) ? (choice.tempId ?? 0) : choice.id));
  return singleValued.includes(optionType) ? (ids[0] ?? ids) : ids;
}

/** An answer as it is posted. */
export function schoolAnswer(answer: AnswerRecord, optionType?: string): SchoolCheckAnswerItem {
  return {
    question_number: answer.id,
    value: valueAnswerByOptionType(answer, optionType),
    comment: optionType === 'date' ? null : answer.freeText,
  };
}
