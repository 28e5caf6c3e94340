import { QuestionnaireChatbot } from '@/features/questionnaires/QuestionnaireChatbot';
import { QuestionnaireRecord } from '@/features/questionnaires/QuestionnaireRecord';
import { createStack } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';
import { ConsultationRecord } from './consultations/ConsultationRecord';
import { ConsultationRecordList } from './consultations/ConsultationRecordList';
import { ConsultationWaitRecordScreen } from './consultations/ConsultationWaitRecordScreen';

/** What was asked, answered and measured, for every member of the family. */
export default createStack({
  BodyTemperatureRecord: { component: Placeholder, initialParams: {} },
  ConsultationRecordList: { component: ConsultationRecordList, initialParams: {} },
  ConsultationRecord: { component: ConsultationRecord, initialParams: {} },
  CouponDetail: Placeholder,
  CouponUsedDetail: { component: Placeholder, initialParams: {} },
  FamilyDoctorDetail: Placeholder,
  HealthCheckRecord: { component: Placeholder, initialParams: {} },
  BodyTemperatureSeeMoreRecord: { component: Placeholder, initialParams: {} },
  HealthCheckSeeMoreRecord: { component: Placeholder, initialParams: {} },
  StressCheckRecordList: { component: Placeholder, initialParams: {} },
  QuestionnaireRecord: { component: QuestionnaireRecord, initialParams: {} },
  QuestionnaireChatbot: { component: QuestionnaireChatbot, initialParams: {} },
  StressCheckRecord: { component: Placeholder, initialParams: {} },
  AnswerList: { component: Placeholder, initialParams: {} },
  DoctorFeedback: {
    component: Placeholder,
    initialParams: {},
    options: { presentation: 'transparentModal', animation: 'none' },
  },
  DoctorFeedbackDetail: { component: Placeholder, initialParams: {} },
  BodyTemperatureResultScreen: { component: Placeholder, initialParams: {} },
  HealthCheckResultScreen: { component: Placeholder, initialParams: {} },
  HealthConditionResultScreen: { component: Placeholder, initialParams: {} },
  HealthConditionDetailScreen: { component: Placeholder, initialParams: {} },
  HealthConditionRecord: { component: Placeholder, initialParams: {} },
  ConsultationWaitRecordScreen: { component: ConsultationWaitRecordScreen, initialParams: {} },
  AfterCheckQuestion: { component: Placeholder, initialParams: {} },
  MentalCheckRecord: { component: Placeholder, initialParams: {} },
  MentalCheckDetail: { component: Placeholder, initialParams: {} },
  OnlineMedicalConsultationHistory: { component: Placeholder, initialParams: {} },
});
