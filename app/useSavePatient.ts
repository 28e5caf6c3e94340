import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { showAlert } from '@/platform/alert';
import { toFormData, type FormPart } from './formParts';
import { modelConverter } from './modelConverter';
import { useAuth } from './stores/auth';
import { usePatients } from './stores/patients';
import { useSelectors } from './stores/selectors';

/**
 * Gives the function that adds a member to the account, or with an id changes one, and keeps the server's record among
 * the members. After a refusal, which the user has read then, it gives nothing.
 */
export function useSavePatient() {
  const { token } = useAuth().state;
  const { state, dispatch } = usePatients();
  const { relationships, profession } = useSelectors().state;

  return async (parts: readonly FormPart[], id?: number): Promise<PatientModel | undefined> => {
    const { patient } = tavroRailsApi;
    const form = await toFormData(parts);
    const { data } = await (id ? patient.putPatient(token, id, form) : patient.postPatient(token, form));
    if (data.status !== 1 || !data.result) {
      showAlert(data.message ?? '');
      return undefined;
    }
    const saved = modelConverter.convertPatientModel(relationships, profession, data.result);
    // The owner's membership came from another call, and this reply doesn't know it.
    const organization = state.patients.find((held) => held.id === saved.id)?.organization;
    const member = organization ? { ...saved, organization } : saved;
    dispatch({ type: id ? 'UPDATE' : 'ADD', patients: [member] });
    return member;
  };
}
