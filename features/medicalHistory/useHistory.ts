import type { DrinkingRecord, Named, PastIllnessRecord, SmokingRecord } from '@/api/rails/patientModel';
import { useSchoolDept, type TempPatient } from '@/app/stores/schoolDept';
import { smokingFields, smokingOf } from './records';

/** What doctors should know of the member in the editor, and the ways to change it. The editor alone sends it. */
export function useHistory() {
  const { state, dispatch } = useSchoolDept();
  const { tempPatient: member = {} } = state;
  const change = (fields: TempPatient) => dispatch({ type: 'CHANGE_TEMP_PATIENT', change: fields });
  return {
    illnesses: member.p_illnesses ?? [],
    drinking: member.alcohols ?? [],
    smoking: smokingOf(member),
    medicines: member.patient_medicine ?? [],
    allergies: member.alergy ?? [],
    setIllnesses: (p_illnesses: PastIllnessRecord[]) => change({ p_illnesses }),
    setDrinking: (alcohols: DrinkingRecord[]) => change({ alcohols }),
    setSmoking: (record?: SmokingRecord) => change(smokingFields(record)),
    setMedicines: (patient_medicine: Named[]) => change({ patient_medicine }),
    setAllergies: (alergy: Named[]) => change({ alergy }),
  };
}
