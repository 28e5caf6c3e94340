import { tavroRailsApi } from '@/api/rails';
import { answerOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useSchoolCheckDispatch } from '@/app/stores/schoolChecks';
import { useNeeded } from '@/app/useNeeded';

/** Loads what features need that are entered from the home. A component of its own: the home isn't drawn again for it. */
export function HomeLoads() {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const schoolChecks = useSchoolCheckDispatch();

  // Whoever joins a school brings its checks.
  const members = patients.map(({ id, company_id }) => [id, company_id]);
  useNeeded(
    token && members.length ? { token, members } : undefined,
    ['membership'],
    async ({ token }, whileWanted) => {
      const { operation_settings: operationSettings = [] } = answerOf(
        await whileWanted(tavroRailsApi.schoolHealthCheck.getHealthCheckOperationSettings(token)),
      );
      schoolChecks({ type: 'UPDATE_OPERATION_SETTINGS', operationSettings });
    },
  );
  return null;
}
