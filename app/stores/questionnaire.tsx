import type { QuestionnaireListItem } from '@/api/rails/questionnaire';
import { createStore } from './createStore';

export interface QuestionnaireState {
  /** The page of the list that is shown */
  questionnaires: QuestionnaireListItem[];
}

export type QuestionnaireAction = { type: 'UPDATE_QUESTIONNAIRES' } & QuestionnaireState;

export const questionnaireReducer = (
  state: QuestionnaireState,
  { type, questionnaires }: QuestionnaireAction,
): QuestionnaireState => (type === 'UPDATE_QUESTIONNAIRES' ? { questionnaires } : state);

export const {
  Context: QuestionnaireContext,
  Provider: QuestionnaireProvider,
  useStore: useQuestionnaires,
  useDispatch: useQuestionnaireDispatch,
} = createStore(questionnaireReducer, { questionnaires: [] });
