import type { VaccineNotebook } from '@/api/rails/vaccine';
import { createStore } from './createStore';

export interface VaccineState {
  /** The notebook of the chosen member: none until it has been loaded, or when it no longer counts. */
  vaccine?: VaccineNotebook;
  /** What it was asked for with; `patient_id` is 0 until a member is chosen. */
  bodyVaccineRequest: { app_language_id: string; patient_id: number };
  /** How many checks were sent: what was loaded of them before shows them as they no longer are. */
  sentChecks: number;
}

/** A new query replaces the whole one: its sender copies the fields that stay. */
export type VaccineAction =
  | { type: 'UPDATE_VACCINE'; vaccine?: VaccineNotebook; patientId: number }
  | { type: 'CHECK_SENT' }
  | ({ type: 'SAVE_BODY_VACCINE_REQUEST' } & Pick<VaccineState, 'bodyVaccineRequest'>);

/** One member's notebook never stands under another's name. */
export function vaccineReducer(state: VaccineState, action: VaccineAction): VaccineState {
  const { patient_id } = state.bodyVaccineRequest;
  switch (action.type) {
    case 'UPDATE_VACCINE':
      return action.patientId === patient_id ? { ...state, vaccine: action.vaccine } : state;
    case 'SAVE_BODY_VACCINE_REQUEST': {
      const { bodyVaccineRequest } = action;
      const isSame = bodyVaccineRequest.patient_id === patient_id;
      return { ...state, vaccine: isSame ? state.vaccine : undefined, bodyVaccineRequest };
    }
    case 'CHECK_SENT':
      return { ...state, sentChecks: state.sentChecks + 1 };
    default:
      return state;
  }
}

/** The notebook of that member */
export const openNotebook = (patient_id = 0): VaccineState => ({
  bodyVaccineRequest: { app_language_id: 'ja', patient_id },
  sentChecks: 0,
});

export const {
  Context: VaccineContext,
  Provider: VaccineProvider,
  useStore: useVaccine,
  useDispatch: useVaccineDispatch,
} = createStore<VaccineState, VaccineAction>(vaccineReducer, openNotebook());
