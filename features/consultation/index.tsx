import type { ScreenProps } from '@/app/navigation';
import { ConsultationContext } from '@/app/stores/consultation';
import { BodyTemperatureChatbot } from '@/features/healthChecks/BodyTemperatureChatbot';
import { HealthConditionChatbot } from '@/features/healthChecks/HealthConditionChatbot';
import { HealthPassportScreen } from '@/features/healthChecks/HealthPassportScreen';
import { StudentCheck } from '@/features/healthChecks/StudentCheck';
import { CouponDetail } from '@/features/records/coupons/CouponDetail';
import { CouponList } from '@/features/records/coupons/CouponList';
import { CouponUsedDetail } from '@/features/records/coupons/CouponUsedDetail';
import { createStack } from '@/ui/createStack';
import { BodyPartSelect } from './BodyPartSelect';
import { BodySectionSelect } from './BodySectionSelect';
import { DiseaseSelect } from './DiseaseSelect';
import { PatientSelect } from './PatientSelect';
import { Question } from './Question';
import { StressCheckSelect } from './StressCheckSelect';
import { SubDiseaseSelect } from './SubDiseaseSelect';
import { useEntry } from './useEntry';

const ConsultationStack = createStack<'Consultation'>({
  PatientSelect,
  DiseaseSelect,
  SubDiseaseSelect,
  StressCheckSelect,
  BodySectionSelect,
  BodyPartSelect,
  Question,
  StudentCheck,
  StudentHeartAndHealth: StudentCheck,
  CouponList,
  CouponUsedDetail,
  CouponDetail,
  BodyTemperatureChatbot,
  HealthConditionChatbot,
  HealthPassportScreen,
});

/** Every flow that runs for one member of the family: a request to a doctor, the checks and the coupons. */
export default function Consultation({ route }: ScreenProps<'Consultation'>) {
  return (
    <ConsultationContext.Provider value={useEntry(route)}>
      <ConsultationStack />
    </ConsultationContext.Provider>
  );
}
