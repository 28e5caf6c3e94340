import { tavroRailsApi } from '@/api/rails';
import { conditionsOf } from '@/app/consultation/conditionsOf';
import { errorUtil } from '@/app/session/errorUtil';
import { useAuth } from '@/app/stores/auth';
import { useConsultation } from '@/app/stores/consultation';
import { useNeeded } from '@/app/useNeeded';

/** The conditions for the chosen member. A refusal means that the session has ended. */
export function useDiseaseLists() {
  const { token } = useAuth().state;
  const { patient } = useConsultation().state;
  const [{ authError }] = errorUtil();
  const { value: lists, ...loading } = useNeeded(
    token,
    [],
    (token) =>
      tavroRailsApi.diseaseList
        .getDiseaseList(token, patient?.ageSegmentId, patient?.genderSegmentId)
        .then(conditionsOf),
    (error) => authError('getDiseaseList()', error),
  );
  return { lists, ...loading };
}
