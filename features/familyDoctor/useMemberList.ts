import type { HospitalRecord } from '@/api/rails/hospitals';
import type { PatientModel } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { useFamilyDoctor } from '@/app/stores/familyDoctor';
import { useFamilyDoctorLists } from '@/app/useFamilyDoctorLists';
import { useFamilyDoctorAlerts } from './useFamilyDoctorAlerts';

/** The members with their family doctors, only the one who has just joined their city, and what can be done there. */
export function useMemberList({ isFromFamilyDoctorOnline }: { isFromFamilyDoctorOnline?: boolean } = {}) {
  const isLoaded = useFamilyDoctorLists();
  const { state, dispatch } = useFamilyDoctor();
  const { isBusy, unregisterAlert } = useFamilyDoctorAlerts();
  const { privateDoctorsList, newAccessPatient } = state;
  const newcomer = privateDoctorsList.filter(({ patient }) => patient.id === newAccessPatient?.id);

  return {
    isBusy,
    isLoading: !isLoaded && !privateDoctorsList.length,
    entries: newcomer.length ? newcomer : privateDoctorsList,
    onUnregister: unregisterAlert,
    onSearch(selectedPatient: PatientModel) {
      dispatch({ type: 'SELECT_PATIENT', selectedPatient });
      openRoute('FamilyDoctor/SearchResult', { facilityType: 'hospital', isFromFamilyDoctorOnline });
    },
    onDetail(privateDoctor: HospitalRecord, selectedPatient: PatientModel) {
      dispatch({ type: 'SELECT_PATIENT', selectedPatient });
      openRoute('FamilyDoctor/FamilyDoctorDetail', { privateDoctor });
    },
  };
}
