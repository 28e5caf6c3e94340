import { useIsFocused } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { REGULAR_STATUS } from '@/api/rails/vaccine';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useNeeded } from '@/app/useNeeded';
import { useSharedTablet } from '@/app/useSharedTablet';
import { askedLanguage } from '@/i18n/language';

/**
 * Whether questions after somebody's vaccination have arrived; asked again at each return. A shared tablet, which may
 * have hundreds of members, asks for its owner alone.
 */
export function useHasVaccineNotice() {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const members = (useSharedTablet() ? patients.slice(0, 1) : patients).map(({ id }) => id);
  const { value: hasArrived = false } = useNeeded(
    useIsFocused() && token && members.length ? { token, members } : undefined,
    ['check', 'dose'],
    async ({ token, members }) => {
      const app_language_id = askedLanguage();
      const { getVaccinationRegularCheckStatus } = tavroRailsApi.vaccine;
      const replies = await Promise.all(
        members.map((patient_id) => getVaccinationRegularCheckStatus(token, { app_language_id, patient_id })),
      );
      return replies.some(({ data }) => data.status === REGULAR_STATUS.HAS_ARRIVED);
    },
  );
  return hasArrived;
}
