import { useEffect, useReducer } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { ApiEnvelope } from '@/api/rails/rows';
import { load } from '@/app/load';
import { modelConverter } from '@/app/modelConverter';
import { resultOf } from '@/app/reply';
import { toItems } from '@/app/selectorItem';
import { organizationOf } from '@/app/session/organizationOf';
import { useAuth } from '@/app/stores/auth';
import { usePatientDispatch } from '@/app/stores/patients';
import { usePointDispatch } from '@/app/stores/points';
import { useSelectorDispatch } from '@/app/stores/selectors';
import { genders } from './referenceLists';

/** Nothing can be asked for without a member, so a failed load is tried again after this time, ms. */
const pause = 10_000;

/** Loads the account's members, with the organisation of its owner, and the points balance. */
export function useAccountLoad() {
  const { state, dispatch: auth } = useAuth();
  const patients = usePatientDispatch();
  const selectors = useSelectorDispatch();
  const points = usePointDispatch();
  const { token, patientId } = state;
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!token || !patientId) return;
    return load(async (whileWanted) => {
      await whileWanted(tavroRailsApi.ageTypes.getAgeTypes(token));
      selectors(genders());
    });
  }, [token, patientId, selectors]);

  useEffect(() => {
    if (!token || !patientId) return;
    let timer: ReturnType<typeof setTimeout>;
    const stop = load(async (whileWanted) => {
      /** A list that can't be had leaves its labels out of the members, no more. */
      const list = <Item>(call: Promise<{ data: ApiEnvelope<Item[]> }>) =>
        whileWanted(call.then(resultOf).catch(() => undefined));

      const relationships = (await list(tavroRailsApi.relationShips.getRelationShip(token)))?.map(
        ({ id, title }) => ({ label: title, value: String(id) }),
      );
      if (relationships) selectors({ type: 'UPDATE_RELATIONSHIPS', items: relationships });

      const professions = (await list(tavroRailsApi.patient.getProfessions(token)))?.map(
        ({ id, name, sub_professions }) => ({
          label: name,
          value: String(id),
          sub_professions: sub_professions && toItems(sub_professions),
        }),
      );
      if (professions) selectors({ type: 'UPDATE_PROFESSIONS', items: professions });

      let hasMembers = false;
      try {
        const members = resultOf(await whileWanted(tavroRailsApi.patient.patients(token)));
        const status = resultOf(await whileWanted(tavroRailsApi.users.checkUserStatus(token)));
        const models = members.map((member) =>
          modelConverter.convertPatientModel(relationships, professions, member),
        );
        if (models[0] && status.company?.id) models[0].organization = organizationOf(status);
        hasMembers = models.length > 0;
        patients({ type: 'INIT', patients: models });
        points({ type: 'INIT', points: status.available_referral_points_new });
      } catch (error) {
        timer = setTimeout(tryAgain, pause);
        throw error;
      } finally {
        // The organisation step after a sign-up is about the owner: without one it would never end.
        if (!hasMembers) auth({ type: 'UPDATE_AUTH_PROCESSING', flagAuthIsProcessing: false });
      }
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [token, patientId, tries, auth, patients, selectors, points]);
}
