import { tavroRailsApi } from '@/api/rails';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { IMLocalized } from '@/i18n/IMLocalized';

/** Gives the check of the place that was chosen in a school: it answers what to tell the user, or nothing. */
export function useSchoolCheck() {
  const { token } = useAuth().state;
  const { schoolData, department, activity = [] } = useSchoolDept().state;

  return async () => {
    if (!department?.dept_name) return IMLocalized('txt_departmentSelect');
    if (!schoolData) return undefined;
    const { company_id } = schoolData;
    const { patient } = tavroRailsApi;
    const group = accepted(await patient.getPatientActivities(token, company_id)).result?.compulsory_group;
    if (!group) return undefined;
    const selected_group = activity.map(({ id }) => id);
    const { status } = resultOf(
      await patient.getPatientActivitiesValidations(token, { company_id, selected_group }),
    );
    return status ? undefined : group + IMLocalized('txt_activitySelect');
  };
}
