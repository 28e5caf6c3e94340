import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { CheckPCRProvider } from '@/app/stores/checkPCR';
import { ConsultationProvider, initialConsultation, useConsultation } from '@/app/stores/consultation';
import { leaveSettled } from '@/app/useUnsavedQuestion';
import { BodyTemperatureChatbot } from '@/features/healthChecks/BodyTemperatureChatbot';
import { HealthConditionChatbot } from '@/features/healthChecks/HealthConditionChatbot';
import { HealthPassportScreen } from '@/features/healthChecks/HealthPassportScreen';
import { StudentCheck } from '@/features/healthChecks/StudentCheck';
import { mentalCheckRoutes } from '@/features/mentalCheck/mentalCheckRoutes';
import { CouponDetail } from '@/features/records/coupons/CouponDetail';
import { CouponList } from '@/features/records/coupons/CouponList';
import { CouponUsedDetail } from '@/features/records/coupons/CouponUsedDetail';
import { Vaccine } from '@/features/vaccine/vaccineRoutes';
import { createStack } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';
import { BodyPartSelect } from './BodyPartSelect';
import { BodySectionSelect } from './BodySectionSelect';
import { DiseaseSelect } from './DiseaseSelect';
import { PatientSelect } from './PatientSelect';
import { Question } from './Question';
import { StressCheckSelect } from './StressCheckSelect';
import { SubDiseaseSelect } from './SubDiseaseSelect';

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
  PointCashier: {
    component: lazyScreen(() => import('@/features/purchase/PointCashier'), 'PointCashier'),
    initialParams: { consultationPriceId: 4 },
  },
  PointPurchase: lazyScreen(() => import('@/features/points/PointPurchase'), 'PointPurchase'),
  Vaccine,
  PCRCheck: lazyScreen(() => import('@/features/pcr')),
  ...mentalCheckRoutes,
  // Also in the main stack; in a flow it knows what the flow does.
  PatientSelectModal: lazyScreen(() => import('@/ui/members/PatientSelectModal'), 'PatientSelectModal'),
});

/** Closes the flow once its consultation is sent, also for those who are back at their answers; from a screen above, later. */
function WayHome() {
  const { isSent } = useConsultation().state;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isSent && isFocused) leaveSettled(() => openRoute('Tab/HomeTab'));
  }, [isSent, isFocused]);
  return null;
}

/**
 * Every flow that runs for one member of the family: a request to a doctor up to its payment, the checks, the notebook
 * and the coupons. Each opening is a flow of its own, with its own store, which ends when it closes.
 */
export default function Consultation({ route }: ScreenProps<'Consultation'>) {
  return (
    <ConsultationProvider start={{ ...initialConsultation, ...route.params }}>
      <CheckPCRProvider start={{ selectedPatientInfo: route.params?.tested, testRecords: [] }}>
        <ConsultationStack />
        <WayHome />
      </CheckPCRProvider>
    </ConsultationProvider>
  );
}
