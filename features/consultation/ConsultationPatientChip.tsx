import { useConsultation } from '@/app/stores/consultation';
import type { IconType } from '@/ui/IconSelector';
import { PatientChip } from '@/ui/PatientChip';
import { pictureUrl } from '@/ui/pictureUrl';

/** The title of a flow's screens: who it is for. A finished flow has nobody while its screens close. */
export function ConsultationPatientChip({ icon = 'user' }: { icon?: IconType }) {
  const { patient } = useConsultation().state;
  const uri = pictureUrl(patient?.profile_pic);
  return (
    <PatientChip icon={uri ? { uri } : icon}>
      {patient ? ` ${patient.last_name ?? ''} ${patient.first_name ?? ''}` : null}
    </PatientChip>
  );
}
