import type { StackTable } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';

/** The enrolment of members with their municipality. */
export const municipalityRoutes = {
  SuperCityQrModal: { component: lazyScreen(() => import('./SuperCityQrModal'), 'SuperCityQrModal') },
  SuperCityApproveModal: {
    component: lazyScreen(() => import('./SuperCityApproveModal'), 'SuperCityApproveModal'),
  },
} satisfies StackTable;
