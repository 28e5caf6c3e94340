import type { HospitalRecord } from '@/api/rails/hospitals';
import { useFamilyDoctor } from '@/app/stores/familyDoctor';

const none: HospitalRecord[] = [];

/** The family doctors of the member for whom one more is chosen; none in an ordinary search. */
export function useChosenDoctors(patientId?: number) {
  const { privateDoctorsList } = useFamilyDoctor().state;
  return privateDoctorsList.find(({ patient }) => patient.id === patientId)?.privateDoctors ?? none;
}
