import type { AnswerOption } from '@/api/rails/diseases';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import type { NestedTarget } from '@/app/routes';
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
  placeholder_comment?: string;
}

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
  texts: ScreenTexts<{ title: string; submit: string }>;
  /** Left margin of the title, px */
  titleMargin: number;
  picture?: string;
  rules: readonly VisibilityRule[];
  load: (token: string, patientId: number | undefined, language: string | null) => Promise<ChatbotQuestion[]>;
  /** Gives the record to open. */
  send: (
    token: string,
    patient: ConsultationPatient,
    answers: readonly AnswerRecord[],
  ) => Promise<NestedTarget<'MedicalRecord'>>;
}

/** The questions after these answers, each with whether it is asked. */
export function applyRules(
  questions: readonly ChatbotQuestion[],
  answers: readonly (AnswerRecord | undefined)[],
  rules: readonly VisibilityRule[],
): ChatbotQuestion[] {
  const isShown = new Map<number, boolean>();
  for (const answer of answers) {
    for (const { question, options, targets, effect } of rules) {
      if (question !== answer?.id) continue;
      const matches = answer.choices.length > 0 && options.includes(answer.choices[0].id);
      for (const target of targets) isShown.set(target, matches === (effect === 'show'));
    }
  }
  return questions.map((entry) => ({ ...entry, isShow: isShown.get(entry.id) ?? entry.isShow }));
}
