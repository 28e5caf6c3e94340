import type { PatientModel } from '@/api/rails/patientModel';
import { consultationOrganization } from '@/app/consultation/consultationPatient';
import type { OnlineMedicalPatient } from '@/app/stores/onlineMedical';

/** What online care keeps of a member. */
export const memberSummary = (member: PatientModel): OnlineMedicalPatient => ({
  id: member.id,
  first_name: member.first_name,
  last_name: member.last_name,
  profile_pic: member.profile_pic,
  is_intention: member.is_intention,
  super_city: member.super_city,
  organization: consultationOrganization(member),
});
