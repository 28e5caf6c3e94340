import type { OperationSetting } from '@/api/rails/schoolHealthCheck';
import { createStore } from './createStore';

export interface SchoolCheckState {
  /** When the members' organisations take the answers of their checks */
  operationSettings?: OperationSetting[];
  /** How many checks were sent: who has reported today is to be asked anew. */
  sentChecks: number;
}

export type SchoolCheckAction =
  { type: 'UPDATE_OPERATION_SETTINGS'; operationSettings?: OperationSetting[] } | { type: 'CHECK_SENT' };

export function schoolCheckReducer(state: SchoolCheckState, action: SchoolCheckAction): SchoolCheckState {
  return action.type === 'CHECK_SENT'
    ? { ...state, sentChecks: state.sentChecks + 1 }
    : { ...state, operationSettings: action.operationSettings };
}

export const {
  Provider: SchoolCheckProvider,
  useStore: useSchoolChecks,
  useDispatch: useSchoolCheckDispatch,
} = createStore<SchoolCheckState, SchoolCheckAction>(schoolCheckReducer, { sentChecks: 0 });
