import { fullName } from '@/api/rails/patientModel';
import { useConsultation } from '@/app/stores/consultation';
import { avatarImage } from '@/ui/avatarImage';
import { ChatPatientLabel } from '@/ui/ChatPatientLabel';

/** Whom the requests are for. */
export function PatientTitle() {
  const { patient } = useConsultation().state;
  return (
    <ChatPatientLabel icon={avatarImage(patient?.profile_pic, 'others')}>
      {patient && fullName(patient)}
    </ChatPatientLabel>
  );
}
