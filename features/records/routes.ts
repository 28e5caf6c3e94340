import type { ConsultationActivity, DoctorResponse } from '@/api/rails/consultationDetail';
import type { DrugstoreCoupon } from '@/api/rails/coupons';
import type { PatientModel } from '@/api/rails/patientModel';
import type { QuestionnaireListItem } from '@/api/rails/questionnaire';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';
import type { DiseaseType } from '@/app/stores/consultation';

declare module '@/app/routes' {
  interface Routes {
    /** Of one member, or of the whole account */
    'MedicalRecord/ConsultationRecordList': { patientId?: number } | undefined;
    'MedicalRecord/ConsultationRecord': { id: number };
    'MedicalRecord/ConsultationWaitRecordScreen': { id: number };
    'Consultation/CouponDetail': { coupon: DrugstoreCoupon };
    'Consultation/CouponUsedDetail': { coupon: DrugstoreCoupon };
    'MedicalRecord/AnswerList': { activityResponse?: Partial<ConsultationActivity> | null };
    'MedicalRecord/DoctorFeedback': {
      consultationId: number;
      isForFeedback?: boolean;
      doctor: DoctorResponse['doctor'];
      is_fev?: boolean;
    };
    'MedicalRecord/DoctorFeedbackDetail': { consultationId: number; doctor: DoctorResponse['doctor'] };
    'MedicalRecord/AfterCheckQuestion': {
      consultationId: number;
      patient?: ConsultationPatient;
      disease_pic?: string;
    };
    'MedicalRecord/BodyTemperatureRecord': { patientId?: number } | undefined;
    'MedicalRecord/BodyTemperatureSeeMoreRecord': { patientId: number };
    'MedicalRecord/BodyTemperatureResultScreen': {
      temperatureId?: number;
      patientId?: number;
      screenName?: string;
    };
    'MedicalRecord/HealthCheckRecord': { patientId?: number } | undefined;
    'MedicalRecord/HealthCheckSeeMoreRecord': { patientId: number; isShowFuri?: boolean };
    'MedicalRecord/HealthCheckResultScreen': {
      temperatureId?: number;
      patientId?: number;
      screenName?: string;
      isShowFuri?: boolean;
      /** The check that was answered; the daily one when left out */
      diseaseType?: DiseaseType;
    };
    'MedicalRecord/HealthConditionRecord': { patientId?: number } | undefined;
    'MedicalRecord/HealthConditionResultScreen': { healthConditionId?: number; screenName?: string };
    'MedicalRecord/HealthConditionDetailScreen': { healthConditionId?: number; screenName?: string };
    'MedicalRecord/StressCheckRecordList': { patientId?: number } | undefined;
    'MedicalRecord/StressCheckRecord': {
      id?: number;
      lang?: string;
      sectionType?: string;
      patientId?: number;
      isJustSent?: boolean;
    };
    'MedicalRecord/QuestionnaireRecord': { patientId?: number } | undefined;
    'MedicalRecord/QuestionnaireChatbot': { questionnaire: QuestionnaireListItem; patient?: PatientModel };
    'MedicalRecord/MentalCheckRecord': { isShowFuri?: boolean; patientId?: number } | undefined;
    /** Over any other screen */
    'Consultation/MentalCheckDetail':
      | { mentalCheckId?: number; isFromHistory?: boolean; isJustSent?: boolean; isShowFuri?: boolean }
      | undefined;
    'MedicalRecord/MentalCheckDetail': Routes['Consultation/MentalCheckDetail'];
    'MedicalRecord/FamilyDoctorDetail': Routes['FamilyDoctor/FamilyDoctorDetail'];
    /** The care that is over; the stack of online care has another screen of this name */
    'MedicalRecord/OnlineMedicalConsultationHistory': { patientId?: number } | undefined;
  }
}
