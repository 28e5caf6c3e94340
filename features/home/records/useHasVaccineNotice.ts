import { useEffect, useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { REGULAR_STATUS } from '@/api/rails/vaccine';
import { load } from '@/app/load';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useVaccine } from '@/app/stores/vaccine';
import { askedLanguage } from '@/i18n/language';

/** Whether questions after a vaccination have arrived; asked again after each load of the notebook. */
export function useHasVaccineNotice() {
  const { token } = useAuth().state;
  const { vaccine, bodyVaccineRequest } = useVaccine().state;
  const [owner] = usePatients().state.patients;
  const patientId = bodyVaccineRequest.patient_id || owner?.id;
  const [status, setStatus] = useState<number>();

  useEffect(() => {
    if (!token || !patientId) return;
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
  }, [token, patientId, vaccine]);
  return status === REGULAR_STATUS.HAS_ARRIVED;
}
