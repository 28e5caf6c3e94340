import { tavroRailsApi } from '@/api/rails';
import { affiliationFields } from '@/app/affiliationFields';
import { modelConverter } from '@/app/modelConverter';
import { useFinishAuthProcessing } from '@/app/session/useFinishAuthProcessing';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useSelectors } from '@/app/stores/selectors';
import { showAlert } from '@/platform/alert';

/**
 * Ends the organisation step after a sign-up for a school: the account owner, whose own data the sign-up has just
 * sent, is registered there.
 */
export function useSaveAffiliation() {
  const { token } = useAuth().state;
  const { state, dispatch } = useSchoolDept();
  const { relationships, profession } = useSelectors().state;
  const { state: account, dispatch: patients } = usePatients();
  const finishAuthProcessing = useFinishAuthProcessing();

  return async () => {
    const [owner] = account.patients;
    const form = new FormData();
    for (const [key, value] of affiliationFields(state)) form.append(key, value);
    const { data } = await tavroRailsApi.patient.putPatient(token, owner.id, form);
    if (data.status !== 1 || !data.result) return showAlert(data.message ?? '');

    const saved = modelConverter.convertPatientModel(relationships, profession, data.result);
    patients({ type: 'UPDATE', patients: [{ ...saved, organization: owner.organization }] });
    dispatch({ type: 'SCHOOL_DEPT_INIT' });
    finishAuthProcessing();
  };
}
