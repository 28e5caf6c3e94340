import type { PatientModel, PatientOrganization } from '@/api/rails/patientModel';
import { createStore } from './createStore';

export interface PatientState {
  /** In the server's order; the first is the account owner. */
  patients: PatientModel[];
  organization?: PatientOrganization;
  mobile_number?: string;
  email?: string;
}

export type PatientAction =
  | { type: 'INIT' | 'UPDATE' | 'ADD'; patients: PatientModel[] }
  // The names of relationship and profession alone: the rest may have been changed here by now.
  | { type: 'LABEL'; patients: PatientModel[] }
  | { type: 'DELETE'; patients: Pick<PatientModel, 'id'> }
  // The new value stands in the first patient already: these make the readers render again.
  | { type: 'COMPANY_UPDATE'; organization?: PatientOrganization }
  | { type: 'UPDATE_MOBILE_NUMBER'; mobile_number: string }
  | { type: 'UPDATE_EMAIL'; email: string }
  | { type: 'UNREGISTER_SUPER_CITY' }
  | { type: 'LOG_OUT' };

const initialState: PatientState = { patients: [] };

export function authReducer(state: PatientState, action: PatientAction): PatientState {
  switch (action.type) {
    case 'INIT':
      return { patients: action.patients };
    case 'UPDATE':
      return {
        patients: state.patients.flatMap((held) => {
          const updates = action.patients.filter(({ id }) => id === held.id);
          return updates.length ? updates : [held];
        }),
      };
    case 'LABEL':
      return {
        ...state,
        patients: state.patients.map((held) => {
          const { relationship, profession } = action.patients.find(({ id }) => id === held.id) ?? held;
          return { ...held, relationship, profession };
        }),
      };
    case 'ADD':
      return { patients: [...state.patients, ...action.patients] };
    case 'DELETE':
      // Forms hold the id as text.
      return { patients: state.patients.filter(({ id }) => String(id) !== String(action.patients.id)) };
    case 'COMPANY_UPDATE':
      return { ...state, organization: action.organization };
    case 'UPDATE_MOBILE_NUMBER':
      return { ...state, mobile_number: action.mobile_number };
    case 'UPDATE_EMAIL':
      return { ...state, email: action.email };
    case 'UNREGISTER_SUPER_CITY':
      // Screens that hold one of these records must see the change too.
      for (const patient of state.patients) patient.super_city = undefined;
      return { ...state };
    case 'LOG_OUT':
      return initialState;
    default:
      return state;
  }
}

export const {
  Context: PatientContext,
  Provider: PatientProvider,
  useStore: usePatients,
  useDispatch: usePatientDispatch,
} = createStore(authReducer, initialState);
