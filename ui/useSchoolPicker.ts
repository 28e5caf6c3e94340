import { tavroRailsApi } from '@/api/rails';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';

type Id = number | string;

/**
 * Opens the school registration of a member: the registration itself for a member of that school, and else
 * the scan of a school's code, to which `params` go.
 */
export function useSchoolPicker() {
  const { state: auth } = useAuth();
  const { state } = usePatients();

  return async (companyId: Id | undefined, patientId: Id | undefined, params: object) => {
    const patient = state.patients.find(
      ({ company_id, id }) =>
        company_id != null && String(company_id) === String(companyId) && String(id) === String(patientId),
    );
    if (!patient) return openRoute('Member/SchoolQrModal', params);

    const { data } = await tavroRailsApi.patient.getPatientMainDepartments(auth.token, patient.company_id);
    if (data.status !== 1) return openRoute('Member/SchoolQrModal', params);
    openRoute('Member/SchoolDeptScreen', { member: patient });
  };
}
