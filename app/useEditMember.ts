import { useCallback } from 'react';
import { useSchoolDeptDispatch, type TempPatient } from './stores/schoolDept';

/**
 * Gives the function that puts a member before the editors, or nobody once they are done: nothing that was chosen or
 * typed for the member before is left to be saved for this one.
 */
export function useEditMember() {
  const dispatch = useSchoolDeptDispatch();
  return useCallback(
    (member: TempPatient = {}) => {
      dispatch({ type: 'SCHOOL_DEPT_INIT' });
      dispatch({ type: 'UPDATE_TEMP_PATIENT', tempPatient: member });
    },
    [dispatch],
  );
}
