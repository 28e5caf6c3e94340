import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import { openRoute } from '@/app/navigation';
import { showAlert } from '@/platform/alert';

/** Opens the doctor who answered, or the form that rates them. */
export function openDoctor({ id, doctor_response }: ConsultationDetail, isForFeedback = false) {
  const { doctor, is_deleted_doctor, is_fav } = doctor_response ?? {};
  if (!doctor || is_deleted_doctor) return showAlert('この医師はすでに退会しております。');
  openRoute('MedicalRecord/DoctorFeedback', {
    consultationId: id,
    isForFeedback,
    doctor,
    is_fev: isForFeedback ? undefined : is_fav,
  });
}
