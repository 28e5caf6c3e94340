import type { MentalCheckRequest } from '@/api/rails/mentalCheck';
import { createStore } from './createStore';

export interface MentalCheckState {
  /** What the chosen member is asked to answer, in the server's order */
  mentalChecks: MentalCheckRequest[];
  /** Each change of it, not its value, makes the list load again. */
  refreshMentalFlag: boolean;
}

export type MentalCheckAction =
  | { type: 'UPDATE_MENTAL_CHECKS'; mentalChecks: MentalCheckRequest[] }
  | { type: 'RESET_MENTAL_CHECKS' | 'REFRESH_MENTAL_CHECKS' };

export function mentalCheckReducer(state: MentalCheckState, action: MentalCheckAction): MentalCheckState {
  switch (action.type) {
    case 'UPDATE_MENTAL_CHECKS':
      return { ...state, mentalChecks: action.mentalChecks };
    case 'RESET_MENTAL_CHECKS':
      return { ...state, mentalChecks: [] };
    case 'REFRESH_MENTAL_CHECKS':
      return { ...state, refreshMentalFlag: !state.refreshMentalFlag };
    default:
      return state;
  }
}

export const {
  Context: MentalCheckContext,
  Provider: MentalCheckProvider,
  useStore: useMentalChecks,
  useDispatch: useMentalCheckDispatch,
} = createStore<MentalCheckState, MentalCheckAction>(mentalCheckReducer, {
  mentalChecks: [],
  refreshMentalFlag: false,
});
