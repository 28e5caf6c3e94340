import { tavroRailsApi } from '@/api/rails';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useFamilyDoctor, type PrivateDoctorsEntry } from '@/app/stores/familyDoctor';
import { usePatients } from '@/app/stores/patients';
import { useNeeded } from './useNeeded';

/** Their server sends the bare list, and may send null for an empty one. */
async function askFamilyDoctors(token: string | undefined, patientId: number) {
  const list = (await tavroRailsApi.familyDoctor.getPrivateDoctors(token, patientId)).data ?? [];
  return resultOf({ data: Array.isArray(list) ? { result: list } : list });
}

/**
 * Loads every member's family doctors into their store. Where that fails for a member, what was known of them stays, and
 * all are asked for again.
 */
export function useFamilyDoctorLists() {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const { state, dispatch } = useFamilyDoctor();
  const held = state.privateDoctorsList;
  useNeeded(
    patients.length ? { token, ids: patients.map(({ id }) => id) } : undefined,
    ['familyDoctor'],
    async ({ token }, whileWanted) => {
      const privateDoctorsList: PrivateDoctorsEntry[] = [];
      const failures: unknown[] = [];
      for (const patient of patients) {
        const privateDoctors = await whileWanted(
          askFamilyDoctors(token, patient.id).catch((error) => {
            failures.push(error);
            return held.find((entry) => entry.patient.id === patient.id)?.privateDoctors;
          }),
        );
        privateDoctorsList.push({ patient, privateDoctors });
      }
      dispatch({ type: 'UPDATE_PRIVATE_DOCTORS_LIST', privateDoctorsList });
      if (failures.length) throw failures[0];
    },
  );
}
