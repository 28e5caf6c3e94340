import { ConsultationProvider } from '@/app/stores/consultation';
import { createStack } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';
import { HouseCall } from './HouseCall';
import { HouseCallConfirmation } from './HouseCallConfirmation';

const HouseCallStack = createStack<'HouseCall'>({
  HouseCall,
  PatientSelect: lazyScreen(() => import('@/features/consultation/PatientSelect'), 'PatientSelect'),
  HouseCallConfirmation,
  DiseaseSelect: lazyScreen(() => import('@/features/consultation/DiseaseSelect'), 'DiseaseSelect'),
  SubDiseaseSelect: lazyScreen(() => import('@/features/consultation/SubDiseaseSelect'), 'SubDiseaseSelect'),
  BodySectionSelect: lazyScreen(
    () => import('@/features/consultation/BodySectionSelect'),
    'BodySectionSelect',
  ),
  BodyPartSelect: lazyScreen(() => import('@/features/consultation/BodyPartSelect'), 'BodyPartSelect'),
  Question: lazyScreen(() => import('@/features/consultation/Question'), 'Question'),
});

/** Visits of a doctor at night and on holidays, with the questions that may come before. */
export default function HouseCallFlow() {
  return (
    <ConsultationProvider>
      <HouseCallStack />
    </ConsultationProvider>
  );
}
