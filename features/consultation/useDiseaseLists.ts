import { useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { DiseaseLists } from '@/api/rails/diseases';
import { load } from '@/app/load';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from './store';

/** The conditions for the chosen member, loaded once for each opening of the screen. */
export function useDiseaseLists() {
  const { token } = useAuth().state;
  // Once the consultation is sent the store forgets the member, while this screen is still open below.
  const [patient] = useState(useConsultation().state.patient);
  const [lists, setLists] = useState<DiseaseLists>();

  useEffect(() => {
    if (!token) return;
    return load(async (whileWanted) => {
      const { data } = await whileWanted(
        tavroRailsApi.diseaseList.getDiseaseList(token, patient?.ageSegmentId, patient?.genderSegmentId),
      );
      setLists(data.result ?? {});
    });
  }, [token, patient]);

  return lists;
}
