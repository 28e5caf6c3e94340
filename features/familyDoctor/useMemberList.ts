import type { HospitalRecord } from '@/api/rails/hospitals';
import type { PatientModel } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { useFamilyDoctor } from '@/app/stores/familyDoctor';
import { usePatients } from '@/app/stores/patients';
import { useFamilyDoctorLists } from '@/app/useFamilyDoctorLists';
import { useFamilyDoctorAlerts } from './useFamilyDoctorAlerts';

/** The members with their family doctors, only the one who has just joined their city, and what can be done there. */
export function useMemberList({ isFromFamilyDoctorOnline }: { isFromFamilyDoctorOnline?: boolean } = {}) {
  useFamilyDoctorLists();
  const { privateDoctorsList, newAccessPatient } = useFamilyDoctor().state;
  const { isBusy, unregisterAlert } = useFamilyDoctorAlerts();
  const { patients } = usePatients().state;
  // Members may have been renamed since their doctors were loaded.
  const members = privateDoctorsList.map((entry) => ({
    ...entry,
    patient: patients.find(({ id }) => id === entry.patient.id) ?? entry.patient,
  }));
  const newcomer = members.filter(({ patient }) => patient.id === newAccessPatient?.id);

  return {
    isBusy,
    isLoading: !members.length,
    entries: newcomer.length ? newcomer : members,
    onUnregister: unregisterAlert,
    onSearch: ({ id }: PatientModel) =>
      openRoute('FamilyDoctor/SearchResult', {
        facilityType: 'hospital',
        forFamilyDoctor: id,
        isFromFamilyDoctorOnline,
      }),
    onDetail: (privateDoctor: HospitalRecord, { id }: PatientModel) =>
      openRoute('FamilyDoctor/FamilyDoctorDetail', { privateDoctor, patientId: id }),
  };
}
