import type { PastIllnessRecord } from '@/api/rails/patientModel';
import type { SelectorItem } from '@/app/selectorItem';

interface Habit {
  /** 0 for a member who is not stored yet */
  patientId: number;
  isEdit: boolean;
  /** The record to change */
  id?: number;
}

declare module '@/app/routes' {
  interface Routes {
    'Member/ProfileMedicalHistory': undefined;
    'Member/AllergiesSelectScreen': { patientId: number };
    'Member/MedicineSelectScreen': { patientId: number };
    'Member/AddDiseaseSelectScreen': {
      patientId: number;
      isEdit: boolean;
      item?: PastIllnessRecord;
      /** The month chosen in the picker */
      date?: string;
      /** Found for an illness that is added */
      name?: string;
    };
    'Member/AddMedicalSelectScreen': { patientId: number };
    'Member/AddDrinkingSelectScreen': Habit & {
      frequency?: SelectorItem[];
      alcohol_type?: SelectorItem[];
      quantity?: SelectorItem[];
    };
    'Member/AddSmokeSelectScreen': Habit & {
      cigarette?: SelectorItem[];
      smoking_history?: SelectorItem[];
      number_to_smoke_in_day?: SelectorItem[];
    };
  }
}
