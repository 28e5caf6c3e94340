import type { HospitalRecord } from '@/api/rails/hospitals';
import type { PatientModel } from '@/api/rails/patientModel';
import { createStore } from './createStore';

/** The hospitals that one member has registered as family doctors. */
export interface PrivateDoctorsEntry {
  patient: PatientModel;
  /** Missing while they could not be loaded: nobody is to seem without the doctor they have. */
  privateDoctors?: HospitalRecord[];
}

export interface FamilyDoctorState {
  /** One entry a member, as a list of family doctors has loaded them last */
  privateDoctorsList: PrivateDoctorsEntry[];
  /** The member who has just been enrolled with the city and is led on to a family doctor */
  newAccessPatient?: PatientModel;
}

export type FamilyDoctorAction =
  | { type: 'INIT' }
  | { type: 'UPDATE_NEW_ACCESS_PATIENT'; newAccessPatient?: PatientModel }
  | { type: 'UPDATE_PRIVATE_DOCTORS_LIST'; privateDoctorsList: PrivateDoctorsEntry[] }
  | {
      type: 'ADD_PRIVATE_DOCTOR' | 'REMOVE_PRIVATE_DOCTOR';
      selectedPatient?: PatientModel;
      privateDoctor: HospitalRecord;
    };

const initialState: FamilyDoctorState = { privateDoctorsList: [] };

/** Changes the hospitals of one member; who has no entry gets none. */
const changeEntry = (
  state: FamilyDoctorState,
  patient: PatientModel | undefined,
  change: (hospitals: HospitalRecord[]) => HospitalRecord[],
): FamilyDoctorState => ({
  ...state,
  privateDoctorsList: state.privateDoctorsList.map((entry) =>
    patient?.id === entry.patient.id && entry.privateDoctors
      ? { patient, privateDoctors: change(entry.privateDoctors) }
      : entry,
  ),
});

export function familyDoctorReducer(state: FamilyDoctorState, action: FamilyDoctorAction): FamilyDoctorState {
  switch (action.type) {
    case 'INIT':
      return initialState;
    case 'UPDATE_NEW_ACCESS_PATIENT':
      return { ...state, newAccessPatient: action.newAccessPatient };
    case 'UPDATE_PRIVATE_DOCTORS_LIST':
      return { ...state, privateDoctorsList: action.privateDoctorsList };
    case 'ADD_PRIVATE_DOCTOR':
      return changeEntry(state, action.selectedPatient, (held) => [...held, action.privateDoctor]);
    case 'REMOVE_PRIVATE_DOCTOR':
      return changeEntry(state, action.selectedPatient, (held) =>
        held.filter(({ id }) => id !== action.privateDoctor.id),
      );
    default:
      return state;
  }
}

export const {
  Context: FamilyDoctorContext,
  Provider: FamilyDoctorProvider,
  useStore: useFamilyDoctor,
  useDispatch: useFamilyDoctorDispatch,
} = createStore(familyDoctorReducer, initialState);
