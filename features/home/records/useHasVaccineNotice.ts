import { useIsFocused } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { REGULAR_STATUS } from '@/api/rails/vaccine';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useChanged } from '@/app/useChanged';
import { useLoaded } from '@/app/useLoaded';
import { askedLanguage } from '@/i18n/language';

/** Whether questions after a vaccination have arrived; asked again at each return. */
export function useHasVaccineNotice() {
  const { token } = useAuth().state;
  const [owner] = usePatients().state.patients;
  const patientId = owner?.id;
  const { value: status, reload } = useLoaded(
    useIsFocused() && token && patientId ? { token, patientId } : undefined,
    async ({ token, patientId }, whileWanted) => {
      const app_language_id = await whileWanted(askedLanguage());
      const query = { app_language_id, patient_id: patientId };
      return (await tavroRailsApi.vaccine.getVaccinationRegularCheckStatus(token, query)).data.status;
    },
  );
  useChanged(['check', 'dose'], reload);
  return status === REGULAR_STATUS.HAS_ARRIVED;
}
