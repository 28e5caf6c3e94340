import type { DiseaseItem, SubAnswer } from '@/api/rails/diseases';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import { createStore } from './createStore';

export interface AnswerChoice {
  id: number;
  title: string;
  position?: number;
  tempId?: number;
  sub_answers?: SubAnswer[];
  point?: number;
}

export interface AnswerImage {
  uri: string;
  type: 'image' | 'video';
  /** Server id of an earlier upload; a new file has none. */
  id?: number;
}

/** The answer to one question. A skipped question has no choices, no text and no images. */
export interface AnswerRecord {
  id: number;
  choices: AnswerChoice[];
  freeText: string;
  images: AnswerImage[];
}

export interface AnsweredQuestion {
  title: string;
  questionId: number;
  answer: AnswerRecord;
  que_position: number;
  group_id: number;
  group_position: number;
  questionTypeId: number;
}

/** What a flow does for its member. */
export type DiseaseType =
  | 'Consultation'
  | 'StressCheck'
  | 'MiniStressCheck'
  | 'BodyTemperatureCheck'
  | 'HealthConditionCheck'
  | 'HealthPassportScreen'
  | 'VaccineRecord'
  | 'SubDiseaseSelect'
  | 'PCRCheck'
  | 'MentalCheck'
  | 'StudentCheck'
  | 'StudentHeartAndHealth'
  | 'CouponList';

/** Who may answer: any doctor, one of the user's favourites, or the nominated one. */
export type DoctorChoice = 'none' | 'favorite' | 'specific';

/** Chosen at the checkout, and kept for whoever goes back to correct an answer. */
export interface CheckoutChoices {
  doctorChoice: DoctorChoice;
  designatedDoctorId?: number;
  consultationPriceId?: number;
}

export interface ConsultationState {
  patient?: ConsultationPatient;
  parentDiseaseId?: number;
  subDiseaseId?: number;
  diseaseId?: number;
  previousScreenName?: string;
  /** By question position; a reopened questionnaire can leave positions without an answer. */
  answers: (AnswerRecord | undefined)[];
  /** Index-aligned with `answers`, holes included; whoever posts them skips the holes. */
  questions: (AnsweredQuestion | undefined)[];
  /** The doctor from whose page the user came */
  designatedDoctorId?: number;
  /** Read it by `checkoutOf`. */
  checkout?: CheckoutChoices;
  diseaseType: DiseaseType;
  disease_pic?: string;
  diseaseName?: string;
  diseaseList?: DiseaseItem[];
  diseaseItem?: DiseaseItem;
  selectedLanguage?: string;
  bodySectionId?: number;
  bodyPartId?: number;
  previousId?: number;
  /** It is on its way to a doctor, also for those who are back at their answers. */
  isSending?: boolean;
  /** A doctor has got it: the flow is over. */
  isSent?: boolean;
  /** By member, for each of their bills from then on: what got no answer may have arrived, and be paid for. */
  warnings: Partial<Record<number, string>>;
}

interface AnswerFields {
  answer: AnswerRecord;
  answerIndex: number;
  screenName?: string;
}

export type ConsultationAction =
  | { type: 'UPDATE_DISEASE_TYPE'; diseaseType: DiseaseType }
  | ({ type: 'UPDATE_CHECKOUT' } & Partial<CheckoutChoices>)
  | {
      type: 'UPDATE_SUB_DISEASE_ID';
      id?: number;
      screenName?: string;
      disease_pic?: string;
      diseaseName?: string;
      selectedLanguage?: string;
    }
  | {
      type: 'UPDATE_PARENT_DISEASE_ID';
      id?: number;
      screenName?: string;
      disease_pic?: string;
      diseaseName?: string;
      diseaseList?: DiseaseItem[];
      diseaseItem?: DiseaseItem;
    }
  | { type: 'UPDATE_DISEASE_ID'; id?: number }
  /** Begins the flow anew for that member. `start` is what it opened with. */
  | { type: 'SELECTED_PATIENT'; patient: ConsultationPatient; screenName?: string; start?: FlowStart }
  | { type: 'UPDATE_BODY_SECTION_ID' | 'UPDATE_BODY_PART_ID'; id?: number; screenName?: string }
  | { type: 'UPDATE_ANSWER_INDEX'; screenName?: string }
  | ({ type: 'UPDATE_ANSWER' | 'UPDATE_ANSWER_BODY_TEMP' } & AnswerFields)
  | ({
      type: 'UPDATE_QUESTION_ANSWER';
      questionTitle: string;
      questionId: number;
      que_position: number;
      group_id: number;
      group_position: number;
      questionTypeId: number;
    } & AnswerFields)
  /** Drops what was answered; `from` that place on, where the answers before it still count. */
  | { type: 'RESET_QUESTION'; from?: number }
  | { type: 'SENDING'; isSending: boolean }
  /** `questions` are those that were sent: whoever left the checkout meanwhile may be answering others. */
  | { type: 'SENT'; questions: ConsultationState['questions'] }
  | { type: 'UNANSWERED'; patientId: number; warning: string };

/** What a flow may know when it opens; the rest comes of its own screens. */
export type FlowStart = Partial<
  Omit<ConsultationState, 'answers' | 'questions' | 'checkout' | 'isSending' | 'isSent' | 'warnings'>
>;

export const initialConsultation: ConsultationState = {
  answers: [],
  questions: [],
  diseaseType: 'Consultation',
  warnings: {},
};

/** The answer "from here on nothing to report" of the temperature check ends the questionnaire early. */
const LAST_ANSWER_OPTION = 165;
const FIRST_ENDING_INDEX = 5;

function validate(action: ConsultationAction) {
  switch (action.type) {
    case 'UPDATE_DISEASE_TYPE':
      if (!action.diseaseType) throw new Error('Invalid action received.');
      break;
    case 'UPDATE_ANSWER':
    case 'UPDATE_ANSWER_BODY_TEMP':
      if (!action.answer) throw new Error('Invalid answer received.');
      if (action.answerIndex == null) throw new Error('Invalid index received.');
      break;
    case 'UPDATE_QUESTION_ANSWER':
      if (!action.answer) throw new Error('Invalid answer received.');
      break;
  }
}

function placedAt<T>(list: (T | undefined)[], index: number, item: T) {
  const copy = [...list];
  while (copy.length < index) copy.push(undefined);
  copy[index] = item;
  return copy;
}

export const checkoutOf = ({ checkout, designatedDoctorId }: ConsultationState): CheckoutChoices =>
  checkout ?? { doctorChoice: designatedDoctorId ? 'specific' : 'none', designatedDoctorId };

export function consultationReducer(state: ConsultationState, action: ConsultationAction): ConsultationState {
  validate(action);
  switch (action.type) {
    case 'UPDATE_DISEASE_TYPE':
      return { ...state, diseaseType: action.diseaseType };
    case 'UPDATE_CHECKOUT': {
      const { type, ...choices } = action;
      return { ...state, checkout: { ...checkoutOf(state), ...choices } };
    }
    case 'UPDATE_SUB_DISEASE_ID':
      return {
        ...state,
        previousScreenName: action.screenName,
        answers: action.id === state.subDiseaseId ? state.answers : [],
        subDiseaseId: action.id,
        disease_pic: action.disease_pic,
        diseaseName: action.diseaseName,
        selectedLanguage: action.selectedLanguage,
      };
    case 'UPDATE_PARENT_DISEASE_ID':
      return {
        ...state,
        previousScreenName: action.screenName,
        parentDiseaseId: action.id,
        disease_pic: action.disease_pic,
        diseaseName: action.diseaseName,
        diseaseList: action.diseaseList,
        diseaseItem: action.diseaseItem,
        // A body part or an earlier consultation chosen before belongs to another condition.
        bodySectionId: undefined,
        bodyPartId: undefined,
        previousId: undefined,
      };
    case 'UPDATE_DISEASE_ID':
      // What was chosen for another condition doesn't count: it may cost more than the user expects.
      return action.id === state.diseaseId ? state : { ...state, diseaseId: action.id, checkout: undefined };
    case 'SELECTED_PATIENT':
      return {
        ...initialConsultation,
        ...action.start,
        previousScreenName: action.screenName,
        patient: action.patient,
        warnings: state.warnings,
      };
    case 'UPDATE_BODY_SECTION_ID':
      return {
        ...state,
        previousScreenName: action.screenName,
        bodySectionId: action.id,
        bodyPartId: undefined,
      };
    case 'UPDATE_BODY_PART_ID':
      return { ...state, previousScreenName: action.screenName, bodyPartId: action.id };
    case 'UPDATE_ANSWER_INDEX':
      return { ...state, answers: [] };
    case 'UPDATE_ANSWER':
      return { ...state, answers: placedAt(state.answers, action.answerIndex, action.answer) };
    case 'UPDATE_ANSWER_BODY_TEMP': {
      const { answer, answerIndex } = action;
      const answers = placedAt(state.answers, answerIndex, answer);
      const ends =
        answerIndex < state.answers.length &&
        answerIndex >= FIRST_ENDING_INDEX &&
        answer.choices.some((choice) => choice.id === LAST_ANSWER_OPTION);
      return { ...state, answers: ends ? answers.slice(0, answerIndex + 1) : answers };
    }
    case 'UPDATE_QUESTION_ANSWER': {
      const entry: AnsweredQuestion = {
        title: action.questionTitle,
        questionId: action.questionId,
        answer: action.answer,
        que_position: action.que_position,
        group_id: action.group_id,
        group_position: action.group_position,
        questionTypeId: action.questionTypeId,
      };
      // Sent before the answer itself: an index at the end of `answers` means a question answered for the first time.
      const isNew = action.answerIndex === state.answers.length;
      return {
        ...state,
        questions: isNew ? [...state.questions, entry] : placedAt(state.questions, action.answerIndex, entry),
      };
    }
    case 'RESET_QUESTION': {
      const { from = 0 } = action;
      return state.questions.length > from || state.answers.length > from
        ? { ...state, answers: state.answers.slice(0, from), questions: state.questions.slice(0, from) }
        : state;
    }
    case 'SENDING':
      return { ...state, isSending: action.isSending };
    case 'SENT':
      return action.questions === state.questions ? { ...state, isSent: true } : state;
    case 'UNANSWERED':
      return { ...state, warnings: { ...state.warnings, [action.patientId]: action.warning } };
    default:
      return state;
  }
}

/** Each opened flow has one of its own: the stack "Consultation" mounts it. */
export const {
  Context: ConsultationContext,
  Provider: ConsultationProvider,
  useStore: useConsultation,
  useDispatch: useConsultationDispatch,
} = createStore(consultationReducer, initialConsultation, { validate });
