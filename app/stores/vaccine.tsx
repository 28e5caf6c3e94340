import type { VaccineNotebook } from '@/api/rails/vaccine';
import { createStore } from './createStore';

export interface VaccineState {
  /** The notebook that was loaded last */
  vaccine: VaccineNotebook;
  /** What it was asked for with; `patient_id` is 0 until a member is chosen. */
  bodyVaccineRequest: { app_language_id: string; patient_id: number };
}

/** A new query replaces the whole one: its sender copies the fields that stay. */
export type VaccineAction =
  | ({ type: 'UPDATE_VACCINE' } & Pick<VaccineState, 'vaccine'>)
  | ({ type: 'SAVE_BODY_VACCINE_REQUEST' } & Pick<VaccineState, 'bodyVaccineRequest'>);

export function vaccineReducer(state: VaccineState, action: VaccineAction): VaccineState {
  switch (action.type) {
    case 'UPDATE_VACCINE':
      return { ...state, vaccine: action.vaccine };
    case 'SAVE_BODY_VACCINE_REQUEST':
      return { ...state, bodyVaccineRequest: action.bodyVaccineRequest };
    default:
      return state;
  }
}

export const {
  Context: VaccineContext,
  Provider: VaccineProvider,
  useStore: useVaccine,
  useDispatch: useVaccineDispatch,
} = createStore(vaccineReducer, {
  vaccine: { vaccines: [], next_vaccination: [] },
  bodyVaccineRequest: { app_language_id: 'ja', patient_id: 0 },
});
