import { tavroRailsApi } from '@/api/rails';
import { formatISODate } from '@/app/helpers/dates';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';

/** Whether a member of the partner organisation has yet to enter today's temperature. */
export function useHasMissedTemperature() {
  const { token, patientId, isVeltoUser } = useAuth().state;
  const { value: hasMissed = false, reload } = useLoaded(isVeltoUser ? patientId : undefined, async () => {
    const today = formatISODate(new Date());
    const reply = await tavroRailsApi.temperatures.getPatientTemperatureData(
      token,
      today,
      today,
      false,
      patientId,
    );
    return !accepted(reply).result?.length;
  });
  return { hasMissed, reload };
}
