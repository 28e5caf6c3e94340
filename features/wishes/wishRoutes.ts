import type { StackTable } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** What a member wishes for the time when words fail. */
export const wishRoutes = {
  PatientMedicalPlansHistory: { component: Placeholder },
  PatientMedicalPlansQuestions: { component: Placeholder },
} satisfies StackTable;
