import { createStack } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';
import { OnlineMedicalAppointmentsDetail } from './appointments/OnlineMedicalAppointmentsDetail';
import { OnlineMedicalCancelReservation } from './appointments/OnlineMedicalCancelReservation';
import { AppointmentReservation } from './booking/AppointmentReservation';
import { ConsultationSharePicker } from './booking/ConsultationSharePicker';
import { OnlineHospitalSelect } from './booking/OnlineHospitalSelect';
import { OnlineHospitalTime } from './booking/OnlineHospitalTime';
import { OnlineMedicalAnswer } from './booking/OnlineMedicalAnswer';
import { OnlineMedicalConsultationGuideline } from './booking/OnlineMedicalConsultationGuideline';
import { OnlineMedicalPatientList } from './booking/OnlineMedicalPatientList';
import { OnlineMedicalPayment } from './booking/OnlineMedicalPayment';
import { OnlineMedicalScheduleConfirm } from './booking/OnlineMedicalScheduleConfirm';
import { OnlineMedicalQuestion } from './booking/preInterview/OnlineMedicalQuestion';
import { OnlineMedicalAddUser } from './insurance/OnlineMedicalAddUser';
import { OnlineMedicalMyNumber } from './insurance/OnlineMedicalMyNumber';
import { OnlineMedicalNoteRegisterInsurance } from './insurance/OnlineMedicalNoteRegisterInsurance';

/** Seeing a doctor of a clinic by video: from the choice of a member to the appointment. */
export default createStack({
  OnlineMedicalConsultationGuideline: { component: OnlineMedicalConsultationGuideline, initialParams: {} },
  OnlineMedicalAppointmentsDetail,
  OnlineMedicalAddUser,
  OnlineMedicalPreConsultation: Placeholder,
  OnlineMedicalConsultationFinished: Placeholder,
  OnlineMedicalTreatment: Placeholder,
  OnlineMedicalTreatmentCompleted: Placeholder,
  OnlineMedicalCancelReservation,
  OnlineMedicalPatientList,
  OnlineHospitalSelect,
  AppointmentReservation: { component: AppointmentReservation, options: { gestureEnabled: false } },
  OnlineMedicalAnswer,
  OnlineMedicalConsultationHistory: ConsultationSharePicker,
  OnlineHospitalTime,
  OnlineMedicalQuestion,
  OnlineMedicalPayment,
  OnlineMedicalScheduleConfirm,
  OnlineMedicalMyNumber,
  OnlineMedicalNoteRegisterInsurance,
});
