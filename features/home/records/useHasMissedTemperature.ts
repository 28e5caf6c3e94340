import { tavroRailsApi } from '@/api/rails';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useNeeded } from '@/app/useNeeded';
import { useToday } from '@/app/useReturn';

/** Whether a member of the partner organisation has yet to enter today's temperature. */
export function useHasMissedTemperature() {
  const { token, patientId, isVeltoUser } = useAuth().state;
  const today = useToday();
  const { value: hasMissed = false, reload } = useNeeded(
    isVeltoUser ? { patientId, today } : undefined,
    ['check'],
    async ({ patientId, today }) => {
      const reply = await tavroRailsApi.temperatures.getPatientTemperatureData(
        token,
        today,
        today,
        false,
        patientId,
      );
      return !accepted(reply).result?.length;
    },
  );
  return { hasMissed, reload };
}
