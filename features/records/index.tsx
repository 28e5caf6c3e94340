import { MentalCheckDetail } from '@/features/mentalCheck/MentalCheckDetail';
import { OnlineMedicalHistoryScreen } from '@/features/onlineMedical/history/OnlineMedicalHistoryScreen';
import { QuestionnaireChatbot } from '@/features/questionnaires/QuestionnaireChatbot';
import { QuestionnaireRecord } from '@/features/questionnaires/QuestionnaireRecord';
import { createStack } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';
import { AfterCheckQuestion } from './afterCheck/AfterCheckQuestion';
import { AnswerList } from './afterCheck/AnswerList';
import { ConsultationRecord } from './consultations/ConsultationRecord';
import { ConsultationRecordList } from './consultations/ConsultationRecordList';
import { ConsultationWaitRecordScreen } from './consultations/ConsultationWaitRecordScreen';
import { CouponDetail } from './coupons/CouponDetail';
import { CouponUsedDetail } from './coupons/CouponUsedDetail';
import { DoctorFeedback } from './feedback/DoctorFeedback';
import { DoctorFeedbackDetail } from './feedback/DoctorFeedbackDetail';
import { HealthConditionDetailScreen } from './health/HealthConditionDetailScreen';
import { HealthConditionRecord } from './health/HealthConditionRecord';
import { HealthConditionResultScreen } from './health/HealthConditionResultScreen';
import { MentalCheckRecord } from './mental/MentalCheckRecord';
import { HealthCheckRecord } from './school/HealthCheckRecord';
import { HealthCheckResultScreen } from './school/HealthCheckResultScreen';
import { HealthCheckSeeMoreRecord } from './school/HealthCheckSeeMoreRecord';
import { StressCheckRecord } from './stress/StressCheckRecord';
import { StressCheckRecordList } from './stress/StressCheckRecordList';
import { BodyTemperatureRecord } from './temperature/BodyTemperatureRecord';
import { BodyTemperatureResultScreen } from './temperature/BodyTemperatureResultScreen';
import { BodyTemperatureSeeMoreRecord } from './temperature/BodyTemperatureSeeMoreRecord';

/** What was asked, answered and measured, for every member of the family. */
export default createStack<'MedicalRecord'>({
  BodyTemperatureRecord,
  ConsultationRecordList,
  ConsultationRecord,
  CouponDetail,
  CouponUsedDetail,
  FamilyDoctorDetail: lazyScreen(
    () => import('@/features/familyDoctor/FamilyDoctorDetail'),
    'FamilyDoctorDetail',
  ),
  HealthCheckRecord,
  BodyTemperatureSeeMoreRecord,
  HealthCheckSeeMoreRecord,
  StressCheckRecordList,
  QuestionnaireRecord,
  QuestionnaireChatbot,
  StressCheckRecord,
  AnswerList,
  DoctorFeedback: {
    component: DoctorFeedback,
    options: { presentation: 'transparentModal', animation: 'none' },
  },
  DoctorFeedbackDetail,
  BodyTemperatureResultScreen,
  HealthCheckResultScreen,
  HealthConditionResultScreen,
  HealthConditionDetailScreen,
  HealthConditionRecord,
  ConsultationWaitRecordScreen,
  AfterCheckQuestion,
  MentalCheckRecord,
  MentalCheckDetail,
  OnlineMedicalConsultationHistory: OnlineMedicalHistoryScreen,
});
