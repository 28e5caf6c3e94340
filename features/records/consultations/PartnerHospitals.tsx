import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import type { HospitalRecord } from '@/api/rails/hospitals';
import { useFamilyDoctorLists } from '@/app/useFamilyDoctorLists';
import { Loading } from '@/ui/Loading';
import { MenuRow } from '@/ui/MenuRow';
import { usePartnerHospital } from './usePartnerHospital';

interface Props {
  record: ConsultationDetail;
  hospitals: HospitalRecord[];
}

/** The hospitals with which the member's city shares the answer; which of them is a family doctor must be known first. */
export function PartnerHospitals({ record, hospitals }: Props) {
  useFamilyDoctorLists();
  const { member, isLoading, openHospital, dialog } = usePartnerHospital(record);
  // Nobody is sent to a doctor for who has left the family.
  if (!member) return null;
  if (isLoading) return <Loading />;
  return (
    <>
      {hospitals.map((hospital) => (
        <MenuRow
          key={hospital.id}
          icon="stethoscope"
          title={`${hospital.hospital_name}を受診する`}
          notification="相談の回答が情報共有されます"
          onPress={() => openHospital(hospital)}
        />
      ))}
      {dialog}
    </>
  );
}
