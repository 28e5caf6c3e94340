import type { HospitalRecord } from '@/api/rails/hospitals';
import type { PatientModel } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { useFamilyDoctor } from '@/app/stores/familyDoctor';
import { useFamilyDoctorLists } from '@/app/useFamilyDoctorLists';
import { useFamilyDoctorAlerts } from './useFamilyDoctorAlerts';

/** The members with their family doctors, only the one who has just joined their city, and what can be done there. */
export function useMemberList({ isFromFamilyDoctorOnline }: { isFromFamilyDoctorOnline?: boolean } = {}) {
  useFamilyDoctorLists();
  const { privateDoctorsList, newAccessPatient } = useFamilyDoctor().state;
  const { isBusy, unregisterAlert } = useFamilyDoctorAlerts();
  const newcomer = privateDoctorsList.filter(({ patient }) => patient.id === newAccessPatient?.id);

  return {
    isBusy,
    isLoading: !privateDoctorsList.length,
    entries: newcomer.length ? newcomer : privateDoctorsList,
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
