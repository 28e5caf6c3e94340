import { tavroRailsApi } from '@/api/rails';
import type { PatientRecord } from '@/api/rails/patientModel';
import { modelConverter } from '@/app/modelConverter';
import { resultOf } from '@/app/reply';
import { toItems } from '@/app/selectorItem';
import { organizationOf } from '@/app/session/organizationOf';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { usePointDispatch } from '@/app/stores/points';
import { useSelectors } from '@/app/stores/selectors';
import { useNeeded } from '@/app/useNeeded';
import { accountReplies } from './accountReplies';
import { genders } from './referenceLists';

const changes = [
  'member',
  'membership',
  'consultation',
  'cancellation',
  'purchase',
  'mobileNumber',
  'email',
] as const;

/** Loads the account's members, with the organisation of its owner, and the points balance. */
export function useAccountLoad() {
  const { state, dispatch: auth } = useAuth();
  const { state: held, dispatch: patients } = usePatients();
  const { state: known, dispatch: selectors } = useSelectors();
  const points = usePointDispatch();
  const { token, patientId } = state;
  const account = token && patientId ? { token, patientId } : undefined;

  useNeeded(account, [], async ({ token }, whileWanted) => {
    await whileWanted(tavroRailsApi.ageTypes.getAgeTypes(token));
    selectors(genders());
  });

  useNeeded(account, changes, async ({ token }, whileWanted) => {
    let { relationships, profession } = known;
    const hasLists = () => relationships.length > 0 && profession.length > 0;
    const replies = accountReplies.take(token, hasLists());
    const lists = Promise.all([
      replies.relationships &&
        whileWanted(replies.relationships).then((reply) => {
          relationships = resultOf(reply).map(({ id, title }) => ({ label: title, value: String(id) }));
          selectors({ type: 'UPDATE_RELATIONSHIPS', items: relationships });
        }),
      replies.professions &&
        whileWanted(replies.professions).then((reply) => {
          profession = resultOf(reply).map(({ id, name, sub_professions }) => ({
            label: name,
            value: String(id),
            sub_professions: sub_professions && toItems(sub_professions),
          }));
          selectors({ type: 'UPDATE_PROFESSIONS', items: profession });
        }),
    ]);
    // The members don't wait for them: their labels follow.
    lists.catch(() => {});

    let members: PatientRecord[] = [];
    const labelled = () =>
      members.map((member) => modelConverter.convertPatientModel(relationships, profession, member));
    let isLabelled = false;
    let hasMembers = held.patients.length > 0;
    try {
      members = resultOf(await whileWanted(replies.members));
      const status = resultOf(await whileWanted(replies.status));
      const models = labelled();
      isLabelled = hasLists();
      if (models[0]) models[0].organization = organizationOf(status);
      hasMembers = models.length > 0;
      patients({ type: 'INIT', patients: models });
      points({ type: 'INIT', points: status.available_referral_points_new });
    } finally {
      // The organisation step after a sign-up is about the owner: without one it would never end.
      if (!hasMembers) auth({ type: 'UPDATE_AUTH_PROCESSING', flagAuthIsProcessing: false });
    }
    await lists;
    if (!isLabelled) patients({ type: 'LABEL', patients: labelled() });
  });
}
