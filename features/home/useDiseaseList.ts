import { useEffect } from 'react';
import { onChange } from '@/api/client/changes';
import { tavroRailsApi } from '@/api/rails';
import { conditionsOf } from '@/app/consultation/conditionsOf';
import { errorUtil } from '@/app/session/errorUtil';
import { useAuth } from '@/app/stores/auth';
import { useNeeded } from '@/app/useNeeded';

/** The conditions that the home's cards offer, once they are there. A refusal means that the session has ended. */
export function useDiseaseList(isWanted: boolean) {
  const { token } = useAuth().state;
  const [{ authError }] = errorUtil();
  const { value, reload } = useNeeded(
    isWanted ? token : undefined,
    [],
    async () => conditionsOf(await tavroRailsApi.diseaseList.getDiseaseList(token)),
    (error) => authError('getDiseaseList()', error),
  );
  useEffect(() => onChange(['session'], reload), [reload]);
  return value;
}
