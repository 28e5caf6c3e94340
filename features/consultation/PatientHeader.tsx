import { ConsultationHeader } from '@/ui/ConsultationHeader';
import { ConsultationPatientChip } from '@/ui/members/ConsultationPatientChip';

/** Over the steps that lead to the questions: whom they are for. */
export const PatientHeader = () => (
  <ConsultationHeader back statusBarColor="white" backgroundColor="white">
    <ConsultationPatientChip />
  </ConsultationHeader>
);
