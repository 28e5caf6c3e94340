import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { modelConverter } from './modelConverter';
import { useOverLatest } from './overLatest';
import { resultOf } from './reply';
import { useAuth } from './stores/auth';
import { usePatients } from './stores/patients';
import type { TempPatient } from './stores/schoolDept';
import { useSelectors } from './stores/selectors';

/** Gives the way to ask for the account's members as the server has them now; the first is the owner. */
export function useLatestMembers() {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const { relationships, profession } = useSelectors().state;

  return async (): Promise<PatientModel[]> =>
    resultOf(await tavroRailsApi.patient.patients(token)).map((record) => ({
      ...modelConverter.convertPatientModel(relationships, profession, record),
      // The place in a company comes from another call.
      organization: patients.find(({ id }) => id === record.id)?.organization,
    }));
}

/** What stands in several fields: half of an old one with half of a new one is what nobody has entered. */
const wholes = [
  ['postal_code', 'address_1', 'address_2'],
  ['company_id', 'parent_department_id', 'c_department_id'],
  ['profession', 'sub_profession'],
  ['smoking_frequency', 'smoking_history', 'number_to_smoke_in_day'],
] as const;

export interface LatestMember {
  /** What was changed over what the server has by now; a new member is as typed */
  member: TempPatient;
  /** The account's, whose address others may share */
  owner?: PatientModel;
}

/** Gives the way to read a member again right before a save. */
export function useLatestMember() {
  const latestMembers = useLatestMembers();
  const overLatest = useOverLatest<TempPatient>(wholes);

  return async (began: TempPatient, edited: TempPatient): Promise<LatestMember> => {
    const members = await latestMembers();
    const latest = members.find(({ id }) => id === edited.id);
    return { member: latest ? overLatest(began, edited, latest) : edited, owner: members.at(0) };
  };
}
