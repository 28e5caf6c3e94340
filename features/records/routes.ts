import type { ConsultationActivity, DoctorResponse } from '@/api/rails/consultationDetail';
import type { DrugstoreCoupon } from '@/api/rails/coupons';
import type { HospitalRecord } from '@/api/rails/hospitals';
import type { PatientModel } from '@/api/rails/patientModel';
import type { QuestionnaireListItem } from '@/api/rails/questionnaire';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';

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
    };
    'MedicalRecord/QuestionnaireRecord': { patientId?: number } | undefined;
    'MedicalRecord/QuestionnaireChatbot': { questionnaire: QuestionnaireListItem; patient?: PatientModel };
    'MedicalRecord/MentalCheckRecord': { isShowFuri?: boolean; patientId?: number } | undefined;
    /** Over any other screen */
    MentalCheckDetail:
      | { mentalCheckId?: number; isFromHistory?: boolean; isJustSent?: boolean; isShowFuri?: boolean }
      | undefined;
    'MedicalRecord/MentalCheckDetail': Routes['MentalCheckDetail'];
    'MedicalRecord/FamilyDoctorDetail': { privateDoctor: HospitalRecord };
    /** The care that is over; the stack of online care has another screen of this name */
    'MedicalRecord/OnlineMedicalConsultationHistory': { patientId?: number } | undefined;
  }
}
