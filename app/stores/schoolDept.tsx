import type { PatientModel } from '@/api/rails/patientModel';
import type { ActivityGroup, SchoolData, SchoolDepartment } from '@/api/rails/patients';
import { createStore } from './createStore';

/** The member being added or edited: as much of the record as there is, and what only the editors hold. */
export interface TempPatient extends Partial<
  Omit<PatientModel, 'company_sub_department_detail' | 'height' | 'weight'>
> {
  /** Texts as soon as they have been typed. */
  height?: number | string;
  weight?: number | string;
  company_sub_department_detail?: ActivityGroup[];
  isChild?: boolean;
  password?: string;
  confirmPassword?: string;
}

/** What a screen is given to begin an editor; without a member, one is added. */
export interface EditorStart {
  member?: TempPatient;
}

export interface SchoolDeptState {
  department?: SchoolDepartment;
  subDepartment?: SchoolDepartment;
  activity?: ActivityGroup[];
  schoolData?: SchoolData;
  tempPatient?: TempPatient;
  /** The member as the editing began */
  began?: TempPatient;
  unlinkSchool?: boolean;
  /** This state before another school was registered: it comes back where no class is chosen there */
  former?: SchoolDeptState;
}

export type SchoolDeptAction =
  | { type: 'UPDATE_DEPARTMENT'; department?: SchoolDepartment }
  | { type: 'UPDATE_SUB_DEPARTMENT'; subDepartment?: SchoolDepartment }
  | { type: 'UPDATE_SCHOOL_QR_DATA'; schoolData?: SchoolData }
  /** Another school than the one on record; it counts once a class in it is chosen. */
  | { type: 'REGISTER_SCHOOL'; schoolData: SchoolData }
  | { type: 'LEAVE_SCHOOL' }
  | { type: 'UPDATE_SCHOOL_ACTIVITY'; activity?: ActivityGroup[] }
  /** Only these fields; what was typed while a photo was taken or an address looked up stays. */
  | { type: 'CHANGE_TEMP_PATIENT'; change: TempPatient }
  | { type: 'UNLINK_SCHOOL'; unlinkSchool?: boolean };

/** Stands for the grade and the class of a school that has just been registered. */
export const notChosen: SchoolDepartment = { dept_id: -1, dept_name: '' };

const isWithoutPlace = ({ department }: SchoolDeptState) => department === notChosen;

/** What a member's record says of the school */
const affiliationOf = ({
  company_id,
  company_name,
  parent_department_id,
  c_department_id,
  company_sub_department_detail,
  roll_number,
}: TempPatient): TempPatient => ({
  company_id,
  company_name,
  parent_department_id,
  c_department_id,
  company_sub_department_detail,
  roll_number,
});

export function schoolDeptReducer(state: SchoolDeptState, action: SchoolDeptAction): SchoolDeptState {
  switch (action.type) {
    case 'UPDATE_DEPARTMENT':
      return { ...state, department: action.department };
    case 'UPDATE_SUB_DEPARTMENT':
      return { ...state, subDepartment: action.subDepartment };
    case 'UPDATE_SCHOOL_QR_DATA':
      return { ...state, schoolData: action.schoolData };
    case 'REGISTER_SCHOOL':
      return {
        ...state,
        schoolData: action.schoolData,
        department: notChosen,
        subDepartment: notChosen,
        activity: [],
        // Nothing of the member's former school may be loaded or sent again.
        tempPatient: {
          ...state.tempPatient,
          ...affiliationOf({ roll_number: '', company_sub_department_detail: [] }),
        },
        former: isWithoutPlace(state) ? state.former : state,
      };
    case 'LEAVE_SCHOOL':
      if (!isWithoutPlace(state) || state.unlinkSchool) return state;
      return {
        ...state.former,
        tempPatient: { ...state.tempPatient, ...affiliationOf(state.former?.tempPatient ?? {}) },
      };
    case 'UPDATE_SCHOOL_ACTIVITY':
      return { ...state, activity: action.activity };
    case 'CHANGE_TEMP_PATIENT':
      return { ...state, tempPatient: { ...state.tempPatient, ...action.change } };
    case 'UNLINK_SCHOOL':
      return { ...state, unlinkSchool: action.unlinkSchool };
    default:
      return state;
  }
}

/** Holds the member being added or edited and the school affiliation being chosen, across the screens of the editor. */
export const {
  Provider: SchoolDeptProvider,
  useStore: useSchoolDept,
  useDispatch: useSchoolDeptDispatch,
} = createStore(schoolDeptReducer, {});
