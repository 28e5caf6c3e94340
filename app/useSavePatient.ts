import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { toFormData, type FormPart } from './formParts';
import { modelConverter } from './modelConverter';
import { accepted, resultOf } from './reply';
import { useAuth } from './stores/auth';
import { usePatients } from './stores/patients';
import type { TempPatient } from './stores/schoolDept';
import { useSelectors } from './stores/selectors';

/**
 * Gives the function that saves a member, and keeps the server's record among the members. `sent` is the member that
 * the parts were made of; one without an id is added to the account.
 */
export function useSavePatient() {
  const { token } = useAuth().state;
  const { state, dispatch } = usePatients();
  const { relationships, profession } = useSelectors().state;

  return async (parts: readonly FormPart[], sent: TempPatient): Promise<PatientModel> => {
    const { patient } = tavroRailsApi;
    const { id } = sent;
    const form = await toFormData(parts);
    const reply = await (id ? patient.putPatient(token, id, form) : patient.postPatient(token, form));
    accepted(reply);
    const saved = modelConverter.convertPatientModel(relationships, profession, resultOf(reply));
    const held = state.patients.find((one) => one.id === id);
    // A reply may leave the lists out, and the owner's membership comes from another call.
    const { p_illnesses, alcohols, alergy, patient_medicine } = { ...held, ...sent };
    const lists = { p_illnesses, alcohols, alergy, patient_medicine };
    const member = { ...lists, ...saved, organization: held?.organization ?? saved.organization };
    dispatch({ type: id ? 'UPDATE' : 'ADD', patients: [member] });
    return member;
  };
}
