import type { DrinkingRecord, Named, PastIllnessRecord, SmokingRecord } from '@/api/rails/patientModel';
import { useSchoolDeptDispatch } from '@/app/stores/schoolDept';
import { useSelectorDispatch } from '@/app/stores/selectors';
import { smokingFields } from './records';

/**
 * The ways to change the lists that the pages show. Each reaches the member in the editor at once: the editor alone
 * sends them, whichever way the user goes back to it.
 */
export function useHistoryChange() {
  const selectors = useSelectorDispatch();
  const schoolDept = useSchoolDeptDispatch();
  return {
    setIllnesses(illness: PastIllnessRecord[]) {
      selectors({ type: 'UPDATE_ILLENESS', illness });
      schoolDept({ type: 'CHANGE_TEMP_PATIENT', change: { p_illnesses: illness } });
    },
    setDrinking(alcohol: DrinkingRecord[]) {
      selectors({ type: 'UPDATE_ALOCOHOL', alcohol });
      schoolDept({ type: 'CHANGE_TEMP_PATIENT', change: { alcohols: alcohol } });
    },
    setSmoking(smoke: SmokingRecord[]) {
      selectors({ type: 'UPDATE_SMOKING', smoke });
      schoolDept({ type: 'CHANGE_TEMP_PATIENT', change: smokingFields(smoke.at(0)) });
    },
    setMedicines(medicine: Named[]) {
      selectors({ type: 'UPDATE_MEDICINE', medicine });
      schoolDept({ type: 'CHANGE_TEMP_PATIENT', change: { patient_medicine: medicine } });
    },
    setAllergies(alergy: Named[]) {
      selectors({ type: 'UPDATE_ALLERGY', alergy });
      schoolDept({ type: 'CHANGE_TEMP_PATIENT', change: { alergy } });
    },
  };
}
