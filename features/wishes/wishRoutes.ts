import { lazyScreen } from '@/ui/lazyScreen';

/** What a member wishes for the time when words fail. */
export const wishRoutes = {
  PatientMedicalPlansHistory: {
    component: lazyScreen(() => import('./PatientMedicalPlansHistory'), 'PatientMedicalPlansHistory'),
  },
  PatientMedicalPlansQuestions: {
    component: lazyScreen(() => import('./PatientMedicalPlansQuestions'), 'PatientMedicalPlansQuestions'),
  },
};
