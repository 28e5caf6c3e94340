import type { AppointmentRecord } from '@/api/rails/onlineMedical';

declare module '@/app/routes' {
  interface Routes {
    OnlineMedicalConsultationGuideline: { appointmentId?: number } | undefined;
    OnlineMedicalAppointmentsDetail: { appointmentId: number };
    OnlineMedicalAddUser: undefined;
    OnlineMedicalPreConsultation: undefined;
    OnlineMedicalConsultationFinished: undefined;
    OnlineMedicalTreatment: { appointment?: AppointmentRecord } | undefined;
    OnlineMedicalTreatmentCompleted: undefined;
    OnlineMedicalCancelReservation: undefined;
    OnlineMedicalPatientList: undefined;
    OnlineHospitalSelect: undefined;
    AppointmentReservation: { appointment: AppointmentRecord };
    OnlineMedicalAnswer: undefined;
    /** The past consultation that the doctor may read */
    'OnlineMedical/OnlineMedicalConsultationHistory': undefined;
    OnlineHospitalTime: undefined;
    OnlineMedicalQuestion: { isEditAppointment?: boolean } | undefined;
    OnlineMedicalPayment: undefined;
    OnlineMedicalScheduleConfirm: { myNumberUrl?: string | null } | undefined;
    OnlineMedicalMyNumber: undefined;
    /** `appointmentId`: opened from a booked appointment */
    OnlineMedicalNoteRegisterInsurance: { myNumberUrl: string; appointmentId?: number };
  }
}
