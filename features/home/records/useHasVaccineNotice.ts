import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { REGULAR_STATUS } from '@/api/rails/vaccine';
import { load } from '@/app/load';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { askedLanguage } from '@/i18n/language';

/** Whether questions after a vaccination have arrived; asked again at each return. */
export function useHasVaccineNotice() {
  const { token } = useAuth().state;
  const isFocused = useIsFocused();
  const [owner] = usePatients().state.patients;
  const patientId = owner?.id;
  const [status, setStatus] = useState<number>();

  useEffect(() => {
    if (!isFocused || !token || !patientId) return;
    return load(async (whileWanted) => {
      const language = await whileWanted(askedLanguage());
      const { data } = await whileWanted(
        tavroRailsApi.vaccine.getVaccinationRegularCheckStatus(token, {
          app_language_id: language,
          patient_id: patientId,
        }),
      );
      setStatus(data.status);
    });
  }, [isFocused, token, patientId]);
  return status === REGULAR_STATUS.HAS_ARRIVED;
}
