import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import { toConsultationPatient } from '@/app/consultation/consultationPatient';
import { openNested } from '@/app/navigation';
import { useConsultationDispatch } from '@/app/stores/consultation';
import { usePatients } from '@/app/stores/patients';

/** Opens the questions of an earlier consultation with its answers: to look at them, or to ask again. */
export function useOpenQuestions() {
  const { patients } = usePatients().state;
  const dispatch = useConsultationDispatch();

  return (record: ConsultationDetail, screenName: 'CheckDetail' | 'AskAgain') => {
    const { id, patient, disease, body_part_id, body_section_id } = record;
    const member = patients.find((one) => one.id === patient.id);
    // Nobody can be asked about who has left the family.
    if (!member && screenName === 'AskAgain') return;
    // A record that a notice opened finds the store as another flow left it.
    dispatch({ type: 'UPDATE_DESIGNATED_DOCTOR_ID' });
    dispatch({
      type: 'UPDATE_CONSULTATION_INFO',
      id: disease?.id,
      disease_pic: disease?.avatar,
      diseaseName: disease?.name,
      diseaseList: [],
      screenName,
      patient: toConsultationPatient(member ?? { ...patient, profile_pic: patient.profile_pic ?? undefined }),
      bodyPartId: body_part_id ?? undefined,
      bodySectionId: body_section_id ?? undefined,
      previousId: id,
    });
    openNested('Consultation', 'Question', { questionSet: record.consultations_question_answers });
  };
}
