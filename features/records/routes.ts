import type { ConsultationActivity, DoctorResponse } from '@/api/rails/consultationDetail';
import type { DrugstoreCoupon } from '@/api/rails/coupons';
import type { HospitalRecord } from '@/api/rails/hospitals';
import type { PatientModel } from '@/api/rails/patientModel';
import type { QuestionnaireListItem } from '@/api/rails/questionnaire';
import type { ConsultationPatient } from '@/app/consultation/consultationPatient';

declare module '@/app/routes' {
  interface Routes {
    /** Of one member, or of the whole account */
    ConsultationRecordList: { patientId?: number } | undefined;
    ConsultationRecord: { id: number };
    ConsultationWaitRecordScreen: { id: number };
    CouponDetail: { coupon: DrugstoreCoupon };
    CouponUsedDetail: { coupon: DrugstoreCoupon };
    AnswerList: { activityResponse?: Partial<ConsultationActivity> | null };
    DoctorFeedback: {
      consultationId: number;
      isForFeedback?: boolean;
      doctor: DoctorResponse['doctor'];
      is_fev?: boolean;
    };
    DoctorFeedbackDetail: { consultationId: number; doctor: DoctorResponse['doctor'] };
    AfterCheckQuestion: { consultationId: number; patient?: ConsultationPatient; disease_pic?: string };
    BodyTemperatureRecord: { patientId?: number } | undefined;
    BodyTemperatureSeeMoreRecord: { patientId: number };
    BodyTemperatureResultScreen: { temperatureId?: number; patientId?: number; screenName?: string };
    HealthCheckRecord: { patientId?: number } | undefined;
    HealthCheckSeeMoreRecord: { patientId: number; isShowFuri?: boolean };
    HealthCheckResultScreen: {
      temperatureId?: number;
      patientId?: number;
      screenName?: string;
      isShowFuri?: boolean;
    };
    HealthConditionRecord: { patientId?: number } | undefined;
    HealthConditionResultScreen: { healthConditionId?: number; screenName?: string };
    HealthConditionDetailScreen: { healthConditionId?: number; screenName?: string };
    StressCheckRecordList: { patientId?: number } | undefined;
    StressCheckRecord: { id?: number; lang?: string; sectionType?: string; patientId?: number };
    QuestionnaireRecord: { patientId?: number } | undefined;
    QuestionnaireChatbot: { questionnaire: QuestionnaireListItem; patient?: PatientModel };
    MentalCheckRecord: { isShowFuri?: boolean; patientId?: number } | undefined;
    /** Also over every other screen */
    MentalCheckDetail:
      | { mentalCheckId?: number; isFromHistory?: boolean; isJustSent?: boolean; isShowFuri?: boolean }
      | undefined;
    'MedicalRecord/FamilyDoctorDetail': { privateDoctor: HospitalRecord };
    /** The care that is over; the stack of online care has another screen of this name */
    'MedicalRecord/OnlineMedicalConsultationHistory': { patientId?: number } | undefined;
  }
}
