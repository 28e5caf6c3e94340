import type { HospitalRecord } from '@/api/rails/hospitals';
import { useFamilyDoctor } from '@/app/stores/familyDoctor';

const none: HospitalRecord[] = [];

/** The family doctors of the member whom one more is chosen for; none in an ordinary search. */
export function useChosenDoctors(forFamilyDoctor = false) {
  const { selectedPatient, privateDoctorsList } = useFamilyDoctor().state;
  const entry = privateDoctorsList.find(({ patient }) => patient.id === selectedPatient?.id);
  return (forFamilyDoctor && entry?.privateDoctors) || none;
}
