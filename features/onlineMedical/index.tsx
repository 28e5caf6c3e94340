import { createStack } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** Seeing a doctor of a clinic by video: from the choice of a member to the appointment. */
export default createStack({
  OnlineMedicalConsultationGuideline: { component: Placeholder, initialParams: {} },
  OnlineMedicalAppointmentsDetail: Placeholder,
  OnlineMedicalAddUser: Placeholder,
  OnlineMedicalPreConsultation: Placeholder,
  OnlineMedicalConsultationFinished: Placeholder,
  OnlineMedicalTreatment: Placeholder,
  OnlineMedicalTreatmentCompleted: Placeholder,
  OnlineMedicalCancelReservation: Placeholder,
  OnlineMedicalPatientList: Placeholder,
  OnlineHospitalSelect: Placeholder,
  AppointmentReservation: { component: Placeholder, options: { gestureEnabled: false } },
  OnlineMedicalAnswer: Placeholder,
  OnlineMedicalConsultationHistory: Placeholder,
  OnlineHospitalTime: Placeholder,
  OnlineMedicalQuestion: Placeholder,
  OnlineMedicalPayment: Placeholder,
  OnlineMedicalScheduleConfirm: Placeholder,
  OnlineMedicalMyNumber: Placeholder,
  OnlineMedicalNoteRegisterInsurance: Placeholder,
});
