import { useCallback, useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { DiseaseLists } from '@/api/rails/diseases';
import type { WhileWanted } from '@/app/load';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { useReload } from '@/app/useReload';

/** The conditions for the chosen member, loaded once for each opening of the screen. */
export function useDiseaseLists() {
  const { token } = useAuth().state;
  // Once the consultation is sent the store forgets the member, while this screen is still open below.
  const [patient] = useState(useConsultation().state.patient);
  const [lists, setLists] = useState<DiseaseLists>();

  const run = useCallback(
    async (whileWanted: WhileWanted) => {
      if (!token) return;
      const { data } = await whileWanted(
        tavroRailsApi.diseaseList.getDiseaseList(token, patient?.ageSegmentId, patient?.genderSegmentId),
      );
      setLists(data.result ?? {});
    },
    [token, patient],
  );
  const { hasFailed, reload } = useReload(run);
  useEffect(reload, [reload]);

  return { lists, hasFailed, reload };
}
