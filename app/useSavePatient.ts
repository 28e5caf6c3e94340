import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { toFormData, type FormPart } from './formParts';
import { modelConverter } from './modelConverter';
import { resultOf } from './reply';
import { useAuth } from './stores/auth';
import { usePatients } from './stores/patients';
import { useSelectors } from './stores/selectors';

/**
 * Gives the function that adds a member to the account, or with an id changes one, and keeps the server's record among
 * the members.
 */
export function useSavePatient() {
  const { token } = useAuth().state;
  const { state, dispatch } = usePatients();
  const { relationships, profession } = useSelectors().state;

  return async (parts: readonly FormPart[], id?: number): Promise<PatientModel> => {
    const { patient } = tavroRailsApi;
    const form = await toFormData(parts);
    const reply = await (id ? patient.putPatient(token, id, form) : patient.postPatient(token, form));
    const saved = modelConverter.convertPatientModel(relationships, profession, resultOf(reply));
    // The owner's membership came from another call, and this reply doesn't know it.
    const organization = state.patients.find((held) => held.id === saved.id)?.organization;
    const member = organization ? { ...saved, organization } : saved;
    dispatch({ type: id ? 'UPDATE' : 'ADD', patients: [member] });
    return member;
  };
}
