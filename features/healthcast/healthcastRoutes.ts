import { overScreen } from '@/app/screenOptions';
import type { StackTable } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';

/** How the forecast came about, over it. */
export const healthcastRoutes = {
  HealthForCaastDetailsModal: {
    component: lazyScreen(() => import('./HealthForCaastDetailsModal'), 'HealthForCaastDetailsModal'),
    options: overScreen,
  },
} satisfies StackTable;
