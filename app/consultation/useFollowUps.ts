import type { ConsultationDetail } from '@/api/rails/consultationDetail';
import { openRoute } from '@/app/navigation';
import { usePatients } from '@/app/stores/patients';
import { toConsultationPatient } from './consultationPatient';
import { hasActivity } from './doctorResponse';

/** Where an earlier consultation leads. */
export function useFollowUps() {
  const { patients } = usePatients().state;

  const memberOf = ({ patient }: ConsultationDetail) => patients.find(({ id }) => id === patient.id);
  const patientOf = (record: ConsultationDetail) => {
    const { profile_pic, ...patient } = record.patient;
    return toConsultationPatient(memberOf(record) ?? { ...patient, profile_pic: profile_pic ?? undefined });
  };

  const openQuestions = (record: ConsultationDetail, previousScreenName: 'CheckDetail' | 'AskAgain') =>
    openRoute('Consultation', {
      patient: patientOf(record),
      parentDiseaseId: record.disease?.id,
      disease_pic: record.disease?.avatar,
      diseaseName: record.disease?.name,
      diseaseList: [],
      previousScreenName,
      bodyPartId: record.body_part_id ?? undefined,
      bodySectionId: record.body_section_id ?? undefined,
      previousId: record.id,
      screen: 'Question',
      params: { questionSet: record.consultations_question_answers },
    });

  const openAfterCheckQuestions = (record: ConsultationDetail, disease_pic?: string) =>
    openRoute('MedicalRecord/AfterCheckQuestion', {
      consultationId: record.id,
      patient: patientOf(record),
      disease_pic,
    });

  return {
    openAfterCheckQuestions,
    /** Shows what was asked and answered. */
    review: (record: ConsultationDetail) => openQuestions(record, 'CheckDetail'),
    askAgain: (record: ConsultationDetail) => {
      // Nobody can be asked about who has left the family.
      if (memberOf(record)) openQuestions(record, 'AskAgain');
    },
    /** Opens the answers of the after-check, and over them the questions while these wait. */
    openAfterCheck: (record: ConsultationDetail) => {
      if (hasActivity(record)) {
        openRoute('MedicalRecord/AnswerList', { activityResponse: record.consultation_activity });
      }
      if (record.doctor_response?.activity_present) openAfterCheckQuestions(record, record.disease?.avatar);
    },
  };
}
