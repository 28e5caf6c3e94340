import { tavroRailsApi } from '@/api/rails';
import type { DiseaseLists } from '@/api/rails/diseases';
import { accepted, Refusal } from '@/app/reply';
import { errorUtil } from '@/app/session/errorUtil';
import { useAuth } from '@/app/stores/auth';
import { useNeeded } from '@/app/useNeeded';

const none: DiseaseLists = {};

/** The conditions that the home's cards offer. A refusal means that the session has ended. */
export function useDiseaseList(isWanted: boolean): DiseaseLists {
  const { token } = useAuth().state;
  const [{ authError }] = errorUtil();
  const { value = none } = useNeeded(
    isWanted ? token : undefined,
    async () => accepted(await tavroRailsApi.diseaseList.getDiseaseList(token)).result,
    (error) => error instanceof Refusal && void authError('getDiseaseList()', error.message),
  );
  return value;
}
