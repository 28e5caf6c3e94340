import { useEffect, useEffectEvent } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { SchoolData, SchoolDepartment } from '@/api/rails/patients';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useNeeded } from '@/app/useNeeded';

/** Loads the member's school into the store; gives the group of activities in which the chosen school demands one. */
export function useSchoolLoads() {
  const { token } = useAuth().state;
  const { state, dispatch } = useSchoolDept();
  const { tempPatient, schoolData, department, subDepartment, activity } = state;
  const recordedId = tempPatient?.company_id;

  const fill = useEffectEvent((school: SchoolData) => {
    dispatch({ type: 'UPDATE_SCHOOL_QR_DATA', schoolData: school });
    if (!tempPatient) return;
    const recorded = (dept_id?: number, dept_name?: string) => ({ dept_id, dept_name }) as SchoolDepartment;
    if (!department) {
      const { parent_department_id, parent_department_name } = tempPatient;
      dispatch({
        type: 'UPDATE_DEPARTMENT',
        department: recorded(parent_department_id, parent_department_name),
      });
    }
    if (!subDepartment) {
      const { c_department_id, sub_department_name } = tempPatient;
      dispatch({
        type: 'UPDATE_SUB_DEPARTMENT',
        subDepartment: recorded(c_department_id, sub_department_name),
      });
    }
    if (!activity?.length) {
      dispatch({ type: 'UPDATE_SCHOOL_ACTIVITY', activity: tempPatient.company_sub_department_detail });
    }
  });

  const { value: recordedSchool } = useNeeded(recordedId, [], async (id) =>
    resultOf(await tavroRailsApi.patient.getPatientMainDepartments(token, id)),
  );
  useEffect(() => {
    if (recordedSchool) fill(recordedSchool);
  }, [recordedSchool]);

  // A school that was registered by mistake is left without a class.
  useEffect(() => () => dispatch({ type: 'LEAVE_SCHOOL' }), [dispatch]);

  const { value: compulsoryGroup } = useNeeded(schoolData?.company_id, [], async (id) => {
    const { result } = accepted(await tavroRailsApi.patient.getPatientActivities(token, id));
    return result?.compulsory_group || 'なし';
  });
  return { compulsoryGroup };
}
