import type { IntentionAnswerRecord, IntentionQuestion } from '@/api/rails/onlineMedical';
import { createStore } from './createStore';

/** What members wish for their care in old age. */
export interface IntentionState {
  questions?: IntentionQuestion[];
  /** By the member's id, as a screen has loaded them last */
  answers: Partial<Record<number, IntentionAnswerRecord[]>>;
}

export type IntentionAction =
  | { type: 'UPDATE_QUESTIONS'; questions: IntentionQuestion[] }
  | { type: 'UPDATE_ANSWERS'; patientId: number; answers: IntentionAnswerRecord[] };

export function intentionReducer(state: IntentionState, action: IntentionAction): IntentionState {
  return action.type === 'UPDATE_QUESTIONS'
    ? { ...state, questions: action.questions }
    : { ...state, answers: { ...state.answers, [action.patientId]: action.answers } };
}

export const {
  Provider: IntentionProvider,
  useStore: useIntentionStore,
  useDispatch: useIntentionDispatch,
} = createStore<IntentionState, IntentionAction>(intentionReducer, { answers: {} });
