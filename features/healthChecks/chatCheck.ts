import type { AnswerOption } from '@/api/rails/diseases';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import { QuestionTypeId } from '@/app/consultation/questions';
import type { RouteTarget } from '@/app/routes';
import type { AnswerRecord } from '@/app/stores/consultation';
import type { ScreenTexts } from '@/i18n/useScreenTexts';
import type { ChatbotType } from '@/ui/answers/chatWheels';

export interface ChatbotQuestion {
  id: number;
  title: string;
  question_type_id: number;
  /** Asked, unless a rule says otherwise */
  isShow: boolean;
  answers: AnswerOption[];
  option_type?: string;
  placeholder_comment?: string;
  /** Asked only after that option of another question */
  follows?: { question: number; option: number };
}

export type GivenAnswers = readonly (AnswerRecord | undefined)[];

/** When the first option chosen in a question is one of these, others are shown or hidden; else the other way round. */
export interface VisibilityRule {
  question: number;
  options: readonly number[];
  targets: readonly number[];
  effect: 'show' | 'hide';
}

/** What a check brings along; the rest is the same for all that ask their questions in a chat. */
export interface ChatCheck {
  screenName: string;
  chatbotType: ChatbotType;
  title: ScreenTexts<string>;
  submit: ScreenTexts<string>;
  picture?: string;
  load: (token: string, patientId: number, language?: string | null) => Promise<ChatbotQuestion[]>;
  /** The questions in the order in which these answers ask them, each with whether it is asked. */
  arrange: (questions: readonly ChatbotQuestion[], answers: GivenAnswers) => ChatbotQuestion[];
  /** Whether a tapped option scrolls on to "OK" */
  scrolls: (question: ChatbotQuestion) => boolean;
  /** The list of a member's answers */
  records:
    | 'MedicalRecord/BodyTemperatureRecord'
    | 'MedicalRecord/HealthConditionRecord'
    | 'MedicalRecord/HealthCheckRecord';
  /** Gives the record to open. */
  send: (
    token: string,
    patient: ConsultationPatient,
    answers: readonly AnswerRecord[],
    questions: readonly ChatbotQuestion[],
  ) => Promise<RouteTarget>;
}

/** The questions after these answers, each with whether it is asked. */
export function applyRules(
  questions: readonly ChatbotQuestion[],
  answers: GivenAnswers,
  rules: readonly VisibilityRule[],
): ChatbotQuestion[] {
  const isShown = new Map<number, boolean>();
  for (const answer of answers) {
    for (const { question, options, targets, effect } of rules) {
      if (question !== answer?.id) continue;
      const matches = options.some((option) => option === answer.choices[0]?.id);
      for (const target of targets) isShown.set(target, matches === (effect === 'show'));
    }
  }
  return questions.map((entry) => ({ ...entry, isShow: isShown.get(entry.id) ?? entry.isShow }));
}

const lists: readonly number[] = [QuestionTypeId.oneOption, QuestionTypeId.oneDetail];
export const isCommentedList = (question: ChatbotQuestion) => lists.includes(question.question_type_id);

/** The server's option, or the row of a measured value. */
export const toChoice = (id: number, title = ''): AnswerOption => ({
  id,
  question_id: id,
  title,
  position: id,
});
