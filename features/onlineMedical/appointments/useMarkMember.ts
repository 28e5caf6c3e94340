import { intentionParts } from '@/app/patientForm';
import { usePatients } from '@/app/stores/patients';
import { useSavePatient } from '@/app/useSavePatient';

/** Notes with the member that there are wishes. They are saved by then: a failure of this is not the user's affair. */
export function useMarkMember(patientId: number) {
  const savePatient = useSavePatient();
  const isMarked = usePatients().state.patients.some(
    ({ id, is_intention }) => id === patientId && is_intention,
  );
  return async () => {
    if (isMarked) return;
    await savePatient(intentionParts(true), { id: patientId }).catch((error) => console.warn(String(error)));
  };
}
