import { tavroRailsApi } from '@/api/rails';
import { modelConverter } from './modelConverter';
import { overLatest } from './overLatest';
import { Refusal, resultOf } from './reply';
import { useAuth } from './stores/auth';
import type { TempPatient } from './stores/schoolDept';
import { useSelectors } from './stores/selectors';

/** Gives the way to a member's changes over what the server holds of the member by now; a new one is as it was typed. */
export function useLatestMember() {
  const { token } = useAuth().state;
  const { relationships, profession } = useSelectors().state;

  return async (began: TempPatient, edited: TempPatient): Promise<TempPatient> => {
    if (!edited.id) return edited;
    const reply = await tavroRailsApi.patient.patients(token);
    const latest = resultOf(reply).find(({ id }) => id === edited.id);
    if (!latest) throw new Refusal('ユーザーが見つかりません。');
    const model = modelConverter.convertPatientModel(relationships, profession, latest);
    // The place in a company comes from another call.
    return overLatest(began, edited, { ...model, organization: edited.organization });
  };
}
