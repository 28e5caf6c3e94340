import type { StackTable } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** The enrolment of members with their municipality. */
export const municipalityRoutes = {
  SuperCityQrModal: { component: Placeholder },
  SuperCityApproveModal: { component: Placeholder },
} satisfies StackTable;
