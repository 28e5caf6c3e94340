import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import type { HospitalRecord } from '@/api/rails/hospitals';
import type { PatientModel } from '@/api/rails/patientModel';
import { openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useFamilyDoctor } from '@/app/stores/familyDoctor';
import { usePatients } from '@/app/stores/patients';
import { useBusy } from '@/app/useBusy';
import { settings } from '@/settings';
import { AgreementModal } from '@/ui/AgreementModal';

/**
 * Opens a hospital with which the member's city shares the answer; before that, it can be made the member's family
 * doctor, whose terms `dialog` shows.
 */
export function usePartnerHospital({ patient_id }: ConsultationDetail) {
  const { token } = useAuth().state;
  const { patients } = usePatients().state;
  const openDetail = (privateDoctor: HospitalRecord) =>
    openRoute('MedicalRecord/FamilyDoctorDetail', { privateDoctor, patientId: patient_id });
  const { state, dispatch } = useFamilyDoctor();
  const [pending, setPending] = useState<{ member: PatientModel; hospital: HospitalRecord }>();
  const [isRegistering, run] = useBusy();
  const member = patients.find(({ id }) => id === patient_id);
  const chosen = state.privateDoctorsList.find(({ patient }) => patient.id === patient_id)?.privateDoctors;

  function openHospital(hospital: HospitalRecord) {
    if (!member) return console.warn('Can not find this patient in record');
    if (chosen?.some(({ id }) => id === hospital.id)) openDetail(hospital);
    else setPending({ member, hospital });
  }

  const accept = () =>
    run(
      async () => {
        if (!pending) return undefined;
        const { member, hospital } = pending;
        await tavroRailsApi.familyDoctor.postPrivateDoctor(token, member.id, hospital.id);
        setPending(undefined);
        dispatch({ type: 'ADD_PRIVATE_DOCTOR', privateDoctor: hospital, selectedPatient: member });
        return hospital;
      },
      (hospital) => hospital && openDetail(hospital),
    );
  const close = () => {
    if (!isRegistering) setPending(undefined);
  };
  const decline = () => {
    if (!pending || isRegistering) return;
    setPending(undefined);
    openDetail(pending.hospital);
  };

  const dialog = (
    <AgreementModal
      visible={!!pending}
      isLoading={isRegistering}
      source={{ uri: settings.sites.familyDoctorTerms }}
      acceptText="同意して進む"
      cancelText="同意しない"
      onClickAccept={accept}
      onClickCancel={decline}
      onClose={close}
    />
  );
  return { member, isLoading: !chosen, openHospital, dialog };
}
