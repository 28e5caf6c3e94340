import { tavroRailsApi } from '@/api/rails';
import type { ApiEnvelope } from '@/api/rails/rows';
import { modelConverter } from '@/app/modelConverter';
import { resultOf } from '@/app/reply';
import { toItems } from '@/app/selectorItem';
import { organizationOf } from '@/app/session/organizationOf';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { usePointDispatch } from '@/app/stores/points';
import { useSelectorDispatch } from '@/app/stores/selectors';
import { useLostReply } from '@/app/useLostReply';
import { useNeeded } from '@/app/useNeeded';
import { useReturn } from '@/app/useReturn';
import { accountReplies } from './accountReplies';
import { genders } from './referenceLists';

/** Loads the account's members, with the organisation of its owner, and the points balance. */
export function useAccountLoad() {
  const { state, dispatch: auth } = useAuth();
  const { state: held, dispatch: patients } = usePatients();
  const selectors = useSelectorDispatch();
  const points = usePointDispatch();
  const { token, patientId } = state;
  const account = token && patientId ? { token, patientId } : undefined;

  useNeeded(account, async ({ token }, whileWanted) => {
    await whileWanted(tavroRailsApi.ageTypes.getAgeTypes(token));
    selectors(genders());
  });

  const { reload } = useNeeded(account, async ({ token }, whileWanted) => {
    const replies = accountReplies.take(token);
    let failure: unknown;
    /** The members don't wait for a list that can't be had: their labels come with the next try. */
    const list = <Item>(call: Promise<{ data: ApiEnvelope<Item[]> }>) =>
      whileWanted(
        call.then(resultOf).catch((error) => {
          failure = error;
          return undefined;
        }),
      );

    const relationships = (await list(replies.relationships))?.map(({ id, title }) => ({
      label: title,
      value: String(id),
    }));
    if (relationships) selectors({ type: 'UPDATE_RELATIONSHIPS', items: relationships });

    const professions = (await list(replies.professions))?.map(({ id, name, sub_professions }) => ({
      label: name,
      value: String(id),
      sub_professions: sub_professions && toItems(sub_professions),
    }));
    if (professions) selectors({ type: 'UPDATE_PROFESSIONS', items: professions });

    let hasMembers = held.patients.length > 0;
    try {
      const members = resultOf(await whileWanted(replies.members));
      const status = resultOf(await whileWanted(replies.status));
      const models = members.map((member) =>
        modelConverter.convertPatientModel(relationships, professions, member),
      );
      if (models[0] && status.company?.id) models[0].organization = organizationOf(status);
      hasMembers = models.length > 0;
      patients({ type: 'INIT', patients: models });
      points({ type: 'INIT', points: status.available_referral_points_new });
    } finally {
      // The organisation step after a sign-up is about the owner: without one it would never end.
      if (!hasMembers) auth({ type: 'UPDATE_AUTH_PROCESSING', flagAuthIsProcessing: false });
    }
    if (failure) throw failure;
  });
  useLostReply(['member', 'consultation', 'cancellation', 'purchase', 'mobileNumber', 'email'], reload);
  useReturn(reload);
}
