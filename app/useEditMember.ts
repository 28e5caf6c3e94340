import { useCallback } from 'react';
import { useSchoolDeptDispatch, type TempPatient } from './stores/schoolDept';
import { useSelectorDispatch } from './stores/selectors';

/**
 * Gives the function that puts a member before the editors, or nobody once they are done: nothing that was chosen or
 * typed for the member before is left to be saved for this one.
 */
export function useEditMember() {
  const schoolDept = useSchoolDeptDispatch();
  const selectors = useSelectorDispatch();

  return useCallback(
    (member?: TempPatient) => {
      schoolDept({ type: 'SCHOOL_DEPT_INIT' });
      if (member) schoolDept({ type: 'UPDATE_TEMP_PATIENT', tempPatient: member });
      selectors({ type: 'UPDATE_ALOCOHOL', alcohol: [] });
      selectors({ type: 'UPDATE_ALLERGY', alergy: [] });
      selectors({ type: 'UPDATE_ALLERGY_DISEASE', alergy_disease: [] });
      selectors({ type: 'UPDATE_SMOKING', smoke: [] });
      selectors({ type: 'UPDATE_MEDICINE', medicine: [] });
      selectors({ type: 'UPDATE_ILLENESS', illness: [] });
    },
    [schoolDept, selectors],
  );
}
