import { fullName } from '@/api/rails/patientModel';
import { useConsultation } from '@/app/stores/consultation';
import { avatarImage } from '@/ui/avatarImage';
import type { IconType } from '@/ui/IconSelector';
import { PatientChip } from '@/ui/PatientChip';

/** The title of a flow's screens: who it is for. A finished flow has nobody while its screens close. */
export function ConsultationPatientChip({ icon = 'user' }: { icon?: IconType }) {
  const { patient } = useConsultation().state;
  return (
    <PatientChip icon={avatarImage(patient?.profile_pic, icon)}>
      {patient ? ` ${fullName(patient)}` : null}
    </PatientChip>
  );
}
