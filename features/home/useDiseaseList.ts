import { useEffect, useEffectEvent } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { load } from '@/app/load';
import { errorUtil } from '@/app/session/errorUtil';
import { useAuth } from '@/app/stores/auth';

/** Asks for the conditions that the home offers. A refusal means that the session has ended. */
export function useDiseaseList() {
  const { token } = useAuth().state;
  const [{ authError }] = errorUtil();
  const refuse = useEffectEvent(authError);

  useEffect(() => {
    if (!token) return;
    return load(async (whileWanted) => {
      const { data } = await whileWanted(tavroRailsApi.diseaseList.getDiseaseList(token));
      if (data.status !== 1) await refuse('getDiseaseList()', data.message);
    });
  }, [token]);
}
