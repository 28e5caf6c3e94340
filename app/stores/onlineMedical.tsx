import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import type { OnlineHospital, ScheduleSlot } from '@/api/rails/onlineMedical';
import type { PatientModel } from '@/api/rails/patientModel';
import { createStore } from './createStore';

/** The member for whom care is being booked, or whose appointment is open. */
export type OnlineMedicalPatient = Pick<
  PatientModel,
  'id' | 'first_name' | 'last_name' | 'profile_pic' | 'is_intention' | 'super_city' | 'organization'
>;

export interface OnlineMedicalState {
  patient?: OnlineMedicalPatient;
  hospitalSelected?: OnlineHospital;
  scheduleSelected?: ScheduleSlot;
  /** The day that the chosen time belongs to, and its id */
  daySelected?: string;
  dateID?: number;
  /** The past consultation that the doctor may see */
  consultationSelected?: ConsultationDetail;
  pre_interview_id?: number;
  isSkipPreInterview?: boolean;
  /** The user's id at the payment service */
  customerStripe?: string;
}

export type OnlineMedicalAction =
  | { type: 'UPDATE_PATIENT_SELECTED'; patient?: OnlineMedicalPatient }
  | { type: 'UPDATE_HOSPITAL_SELECTED'; hospitalSelected?: OnlineHospital }
  | {
      type: 'UPDATE_SCHEDULE_TIME_SELECTED';
      scheduleTypeSelected?: { scheduleSelected: ScheduleSlot; dateId: number; day: string };
    }
  | { type: 'UPDATE_CONSULTATION_SELECTED'; consultationSelected?: ConsultationDetail }
  | { type: 'UPDATE_PRE_INTERVIEW_ID'; pre_interview_id?: number }
  | { type: 'UPDATE_SKIP_PRE_INTERVIEW'; isSkipPreInterview?: boolean }
  | { type: 'UPDATE_CUSTOMER_STRIPE'; customerStripe?: string };

const initialState: OnlineMedicalState = {};

export function onlineMedicalReducer(
  state: OnlineMedicalState,
  action: OnlineMedicalAction,
): OnlineMedicalState {
  switch (action.type) {
    case 'UPDATE_PATIENT_SELECTED':
      return {
        ...state,
        patient: action.patient,
        // A booking begun before was for somebody else.
        hospitalSelected: undefined,
        scheduleSelected: undefined,
        daySelected: undefined,
        dateID: undefined,
        consultationSelected: undefined,
        pre_interview_id: undefined,
      };
    case 'UPDATE_HOSPITAL_SELECTED':
      return { ...state, hospitalSelected: action.hospitalSelected };
    case 'UPDATE_SCHEDULE_TIME_SELECTED':
      return {
        ...state,
        scheduleSelected: action.scheduleTypeSelected?.scheduleSelected,
        daySelected: action.scheduleTypeSelected?.day,
        dateID: action.scheduleTypeSelected?.dateId,
      };
    case 'UPDATE_CONSULTATION_SELECTED':
      return { ...state, consultationSelected: action.consultationSelected };
    case 'UPDATE_PRE_INTERVIEW_ID':
      return { ...state, pre_interview_id: action.pre_interview_id };
    case 'UPDATE_SKIP_PRE_INTERVIEW':
      return { ...state, isSkipPreInterview: action.isSkipPreInterview };
    case 'UPDATE_CUSTOMER_STRIPE':
      return { ...state, customerStripe: action.customerStripe };
    default:
      return state;
  }
}

/** Each opened flow has one of its own: the stack "OnlineMedical" mounts it. */
export const {
  Context: OnlineMedicalContext,
  Provider: OnlineMedicalProvider,
  useStore: useOnlineMedical,
  useDispatch: useOnlineMedicalDispatch,
} = createStore(onlineMedicalReducer, initialState);
