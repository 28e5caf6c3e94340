import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { resultOf } from '@/app/reply';
import { showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCRDispatch } from '@/app/stores/checkPCR';
import { useLatestLoad } from '@/app/useLatestLoad';

/**
 * Gives the function that loads the test provider's record of a chosen member for the PCR screens and then goes on.
 * Without it they would go on with the member before, so a failure is told and nothing else happens.
 */
export function usePCRPatient() {
  const { token } = useAuth().state;
  const dispatch = useCheckPCRDispatch();
  const load = useLatestLoad();

  return ({ id, profile_pic }: PatientModel, goOn: () => void) =>
    load(async (whileWanted) => {
      try {
        const { checkPCR } = tavroRailsApi;
        const details = await whileWanted(checkPCR.getPatientInfo(token, { patient_id: id }).then(resultOf));
        dispatch({ type: 'UPDATE_PATIENT_INFO', selectedPatientInfo: { ...details, profile_pic } });
        goOn();
      } catch (error) {
        showRequestError(error);
      }
    });
}
