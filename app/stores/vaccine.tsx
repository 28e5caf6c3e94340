import { createStore } from './createStore';

export interface VaccineState {
  /** What the notebook is asked for with; `patient_id` is 0 until a member is chosen. */
  bodyVaccineRequest: { app_language_id: string; patient_id: number };
}

/** A new query replaces the whole one: its sender copies the fields that stay. */
export type VaccineAction = { type: 'SAVE_BODY_VACCINE_REQUEST' } & VaccineState;

/** The notebook of that member */
export const openNotebook = (patient_id = 0): VaccineState => ({
  bodyVaccineRequest: { app_language_id: 'ja', patient_id },
});

export const {
  Context: VaccineContext,
  Provider: VaccineProvider,
  useStore: useVaccine,
  useDispatch: useVaccineDispatch,
} = createStore<VaccineState, VaccineAction>(
  (_, { bodyVaccineRequest }) => ({ bodyVaccineRequest }),
  openNotebook(),
);
