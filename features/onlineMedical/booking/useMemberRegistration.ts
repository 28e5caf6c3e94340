import { tavroRailsApi } from '@/api/rails';
import type { PatientModel } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useFamilyDoctorDispatch } from '@/app/stores/familyDoctor';
import { usePatientDispatch } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';

/** The ways into the editor of online care's members. */
export function useMemberRegistration() {
  const { token, super_city } = useAuth().state;
  const patients = usePatientDispatch();
  const familyDoctors = useFamilyDoctorDispatch();
  const [isBusy, run] = useBusy();

  const navigateToInsurance = (member: PatientModel) => {
    familyDoctors({ type: 'UPDATE_NEW_ACCESS_PATIENT', newAccessPatient: member });
    openRoute('Member/OnlineMedicalAddUser', { member });
  };
  const enrol = (member: PatientModel) =>
    run(async () => {
      accepted(await tavroRailsApi.superCity.subscribeSuperCityForPatient(token, member.id));
      const enrolled = super_city ? { ...member, super_city } : member;
      patients({ type: 'UPDATE', patients: [enrolled] });
      return enrolled;
    }, navigateToInsurance);
  const addMember = () => openRoute('Member/OnlineMedicalAddUser');
  return { isBusy, navigateToInsurance, enrol, addMember };
}
