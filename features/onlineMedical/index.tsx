import { OnlineMedicalProvider } from '@/app/stores/onlineMedical';
import { createStack } from '@/ui/createStack';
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
import { OnlineMedicalMyNumber } from './insurance/OnlineMedicalMyNumber';
import { OnlineMedicalNoteRegisterInsurance } from './insurance/OnlineMedicalNoteRegisterInsurance';
import { OnlineMedicalConsultationFinished } from './session/OnlineMedicalConsultationFinished';
import { OnlineMedicalPreConsultation } from './session/OnlineMedicalPreConsultation';
import { OnlineMedicalTreatment } from './session/OnlineMedicalTreatment';
import { OnlineMedicalTreatmentCompleted } from './session/OnlineMedicalTreatmentCompleted';

const OnlineMedicalStack = createStack<'OnlineMedical'>({
  OnlineMedicalConsultationGuideline,
  OnlineMedicalAppointmentsDetail,
  OnlineMedicalPreConsultation,
  OnlineMedicalConsultationFinished,
  OnlineMedicalTreatment,
  OnlineMedicalTreatmentCompleted,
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

/** Seeing a doctor of a clinic by video: from the choice of a member to the appointment. */
export default function OnlineMedical() {
  return (
    <OnlineMedicalProvider>
      <OnlineMedicalStack />
    </OnlineMedicalProvider>
  );
}
