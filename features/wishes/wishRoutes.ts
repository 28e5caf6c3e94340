import { lazyScreen } from '@/ui/lazyScreen';

/** What a member wishes for the time when words fail. */
export const wishRoutes = {
  PatientMedicalPlansHistory: lazyScreen(
    () => import('./PatientMedicalPlansHistory'),
    'PatientMedicalPlansHistory',
  ),
  PatientMedicalPlansQuestions: lazyScreen(
    () => import('./PatientMedicalPlansQuestions'),
    'PatientMedicalPlansQuestions',
  ),
};
