import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useCheckPCRDispatch } from '@/app/stores/checkPCR';
import { useBusy } from '@/app/useBusy';

/**
 * Gives the function that loads the test provider's record of a chosen member for the PCR screens and then goes on, and
 * whether it does. Without the record they would go on with the member before, so a failure is told and nothing else
 * happens.
 */
export function usePCRPatient() {
  const { token } = useAuth().state;
  const dispatch = useCheckPCRDispatch();
  const [isBusy, run] = useBusy();

  const load = ({ id, profile_pic }: PatientModel, goOn: () => void) =>
    run(
      async () => resultOf(await tavroRailsApi.checkPCR.getPatientInfo(token, { patient_id: id })),
      (details) => {
        dispatch({ type: 'UPDATE_PATIENT_INFO', selectedPatientInfo: { ...details, profile_pic } });
        goOn();
      },
    );
  return [isBusy, load] as const;
}
