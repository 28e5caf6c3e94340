import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCRDispatch } from '@/app/stores/checkPCR';
import { useLatestLoad } from '@/app/useLatestLoad';

/**
 * Gives the function that loads the test provider's record of a chosen member for the PCR screens, then goes on
 * with the reply's HTTP status.
 */
export function usePCRPatient() {
  const { token } = useAuth().state;
  const dispatch = useCheckPCRDispatch();
  const load = useLatestLoad();

  return (patient: PatientModel, goOn: (httpStatus: number) => void) =>
    load(async (whileWanted) => {
      const { status, data } = await whileWanted(
        tavroRailsApi.checkPCR.getPatientInfo(token, { patient_id: patient.id }),
      );
      if (status === 200 && data.status === 1 && data.result) {
        const selectedPatientInfo = { ...data.result, profile_pic: patient.profile_pic };
        dispatch({ type: 'UPDATE_PATIENT_INFO', selectedPatientInfo });
      }
      goOn(status);
    });
}
