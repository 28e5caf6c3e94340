import { tavroRailsApi } from '@/api/rails';
import { useAuth } from '@/app/stores/auth';
import { useFamilyDoctorDispatch, type PrivateDoctorsEntry } from '@/app/stores/familyDoctor';
import { usePatients } from '@/app/stores/patients';
import { useLoaded } from './useLoaded';

/** Loads every member's family doctors into their store, and tells when they are there. */
export function useFamilyDoctorLists(): boolean {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const dispatch = useFamilyDoctorDispatch();
  const { value = false } = useLoaded(
    patients.length ? { token, ids: patients.map(({ id }) => id) } : undefined,
    async ({ token }, whileWanted) => {
      const privateDoctorsList: PrivateDoctorsEntry[] = [];
      for (const patient of patients) {
        const reply = await whileWanted(
          tavroRailsApi.familyDoctor.getPrivateDoctors(token, patient.id).catch((error) => {
            console.debug('family doctors:', String(error));
            return { data: [] };
          }),
        );
        privateDoctorsList.push({ patient, privateDoctors: reply.data });
      }
      dispatch({ type: 'UPDATE_PRIVATE_DOCTORS_LIST', privateDoctorsList });
      return true;
    },
  );
  return value;
}
