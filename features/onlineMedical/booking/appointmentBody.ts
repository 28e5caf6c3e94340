import type { AppointmentBody } from '@/api/rails/onlineMedical';
import type { OnlineMedicalState } from '@/app/stores/onlineMedical';

/** What was chosen on the way, as the server books it; it judges what is missing. */
export function appointmentBody(state: OnlineMedicalState, myNumberUrl?: string | null): AppointmentBody {
  return {
    appointment: {
      time_id: state.scheduleSelected?.time_id ?? 0,
      date_id: state.dateID ?? 0,
      agree_repo_patient_id: state.patient?.id ?? 0,
      agree_repo_hospital_id: state.hospitalSelected?.agree_repo_hospital_id ?? 0,
      agree_repo_consultation_id: state.consultationSelected?.id,
      pre_interview_id: state.pre_interview_id,
      is_mynumber: myNumberUrl != null,
    },
  };
}
