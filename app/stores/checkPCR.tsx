import type { PCRPatientInfo, TestRecord } from '@/api/rails/checkPCR';
import { createStore } from './createStore';

export interface CheckPCRState {
  /** The member whose tests are shown, with the picture of the member's own record. */
  selectedPatientInfo?: PCRPatientInfo & { profile_pic?: string };
  testRecords: TestRecord[];
}

export type CheckPCRAction =
  | { type: 'UPDATE_PATIENT_INFO'; selectedPatientInfo?: CheckPCRState['selectedPatientInfo'] }
  /** What was saved of a member: meanwhile another one may have been chosen. */
  | { type: 'UPDATE_PATIENT_DETAILS'; details: PCRPatientInfo }
  | { type: 'UPDATE_TEST_RECORDS'; testRecords?: TestRecord[] | null }
  /** A test of the list, as the server knows it now */
  | { type: 'UPDATE_TEST_RECORD'; testRecord: TestRecord };

export function checkPCRReducer(state: CheckPCRState, action: CheckPCRAction): CheckPCRState {
  switch (action.type) {
    case 'UPDATE_PATIENT_INFO':
      return { ...state, selectedPatientInfo: action.selectedPatientInfo };
    case 'UPDATE_PATIENT_DETAILS': {
      const { selectedPatientInfo: patient } = state;
      if (patient?.id !== action.details.id) return state;
      return { ...state, selectedPatientInfo: { ...action.details, profile_pic: patient.profile_pic } };
    }
    case 'UPDATE_TEST_RECORDS':
      return { ...state, testRecords: action.testRecords ?? state.testRecords };
    case 'UPDATE_TEST_RECORD':
      return {
        ...state,
        testRecords: state.testRecords.map((test) =>
          test.test_record_id === action.testRecord.test_record_id ? action.testRecord : test,
        ),
      };
    default:
      return state;
  }
}

export const {
  Context: CheckPCRContext,
  Provider: CheckPCRProvider,
  useStore: useCheckPCR,
  useDispatch: useCheckPCRDispatch,
} = createStore<CheckPCRState, CheckPCRAction>(checkPCRReducer, { testRecords: [] });
