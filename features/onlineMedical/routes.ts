import type { AppointmentRecord } from '@/api/rails/onlineMedical';

declare module '@/app/routes' {
  interface Routes {
    'OnlineMedical/OnlineMedicalConsultationGuideline': { appointmentId?: number } | undefined;
    'OnlineMedical/OnlineMedicalAppointmentsDetail': { appointmentId: number };
    'OnlineMedical/OnlineMedicalPreConsultation': undefined;
    'OnlineMedical/OnlineMedicalConsultationFinished': undefined;
    'OnlineMedical/OnlineMedicalTreatment': { appointment?: AppointmentRecord } | undefined;
    'OnlineMedical/OnlineMedicalTreatmentCompleted': undefined;
    'OnlineMedical/OnlineMedicalCancelReservation': undefined;
    'OnlineMedical/OnlineMedicalPatientList': undefined;
    'OnlineMedical/OnlineHospitalSelect': undefined;
    'OnlineMedical/AppointmentReservation': { appointment: AppointmentRecord };
    'OnlineMedical/OnlineMedicalAnswer': undefined;
    /** The past consultation that the doctor may read */
    'OnlineMedical/OnlineMedicalConsultationHistory': undefined;
    'OnlineMedical/OnlineHospitalTime': undefined;
    'OnlineMedical/OnlineMedicalQuestion': { isEditAppointment?: boolean } | undefined;
    'OnlineMedical/OnlineMedicalPayment': undefined;
    'OnlineMedical/OnlineMedicalScheduleConfirm': { myNumberUrl?: string | null } | undefined;
    'OnlineMedical/OnlineMedicalMyNumber': undefined;
    /** `appointmentId`: opened from a booked appointment */
    'OnlineMedical/OnlineMedicalNoteRegisterInsurance': { myNumberUrl: string; appointmentId?: number };
  }
}
