import { useIsFocused } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import type { ApiEnvelope } from '@/api/rails/rows';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { usePatients } from '@/app/stores/patients';
import { useVaccine } from '@/app/stores/vaccine';
import { useLoaded } from '@/app/useLoaded';
import { useReturn } from '@/app/useReturn';
import { askedLanguage } from '@/i18n/language';

/** The member whose notebook is open. */
export function useNotebookMember() {
  const { patients } = usePatients().state;
  const { patient_id } = useVaccine().state.bodyVaccineRequest;
  return patients.find(({ id }) => id === patient_id);
}

/** The notebook; a screen that is being looked at loads it whenever there is none. */
export function useNotebook() {
  const { token } = useAuth().state;
  const { state, dispatch } = useVaccine();
  const { patient_id } = state.bodyVaccineRequest;
  const isWanted = useIsFocused() && !state.vaccine && token && patient_id;

  const loading = useLoaded(isWanted ? { token, patient_id } : undefined, async (asked, whileWanted) => {
    const app_language_id = await whileWanted(askedLanguage());
    const bodyVaccineRequest = { app_language_id, patient_id: asked.patient_id };
    const reply = await whileWanted(tavroRailsApi.vaccine.getVaccines(asked.token, bodyVaccineRequest));
    const vaccine = resultOf(reply);
    dispatch({ type: 'SAVE_BODY_VACCINE_REQUEST', bodyVaccineRequest });
    dispatch({ type: 'UPDATE_VACCINE', vaccine, patientId: asked.patient_id });
  });
  // Bookings are changed elsewhere, too; without a network the known ones stay.
  useReturn(async () => {
    if (!token || !state.vaccine) return;
    const query = { app_language_id: await askedLanguage(), patient_id };
    const reply = await tavroRailsApi.vaccine.getVaccines(token, query).catch(() => undefined);
    if (reply?.data.status === 1)
      dispatch({ type: 'UPDATE_VACCINE', vaccine: reply.data.result, patientId: patient_id });
  });
  return { notebook: state.vaccine, failure: loading.failure, reload: loading.reload };
}

/**
 * Gives the way to send what changes the notebook. Nobody waits for it to be read again: what was loaded before no
 * longer counts, and the screen that shows it next loads it anew.
 */
export function useNotebookChange() {
  const { token } = useAuth().state;
  const { state, dispatch } = useVaccine();
  const { patient_id: patientId } = state.bodyVaccineRequest;

  return async (send: (token: string) => Promise<{ data: ApiEnvelope }>) => {
    try {
      return accepted(await send(token!));
    } finally {
      // A refusal, too, says that the notebook is not as it was known.
      dispatch({ type: 'UPDATE_VACCINE', patientId });
    }
  };
}
