import type { DiseaseItem } from '@/api/rails/diseases';
import type { CheckPCRState } from '@/app/stores/checkPCR';
import type { FlowStart } from '@/app/stores/consultation';
import type { BodySection } from './bodySections';
import type { QuestionParams } from './useQuestionnaire';

export interface ConsultationRouteParams extends FlowStart {
  /** A screen of the stack to open at once, without the choice of a member */
  screen?: string;
  params?: object;
  /** The member whose PCR tests it opens with */
  tested?: CheckPCRState['selectedPatientInfo'];
}

declare module '@/app/routes' {
  interface Routes {
    /** An ordinary consultation takes {}. */
    Consultation: ConsultationRouteParams;
    'Consultation/PatientSelect': undefined;
    'Consultation/DiseaseSelect': undefined;
    /** The list itself */
    'Consultation/SubDiseaseSelect': readonly DiseaseItem[] | undefined;
    /** The list itself */
    'Consultation/StressCheckSelect': readonly DiseaseItem[] | undefined;
    /** The condition, when it is about a body part but was chosen before the part */
    'Consultation/BodySectionSelect': DiseaseItem | undefined;
    'Consultation/StudentCheck': undefined;
    'Consultation/StudentHeartAndHealth': undefined;
    'Consultation/CouponList': { patientId?: number } | undefined;
    'Consultation/BodyTemperatureChatbot': object | undefined;
    'Consultation/HealthConditionChatbot': object | undefined;
    'Consultation/HealthPassportScreen': object | undefined;
    'Consultation/BodyPartSelect': BodySection | undefined;
    'Consultation/Question': QuestionParams;
    'Consultation/Vaccine': undefined;
    'Consultation/PCRCheck': undefined;
  }
}
