import type { StackTable } from '@/ui/createStack';
import { lazyScreen } from '@/ui/lazyScreen';

/** The request for a visit, over any other screen. */
export const houseCallRoutes = {
  HouseCallConfirmation: {
    component: lazyScreen(() => import('./HouseCallConfirmation'), 'HouseCallConfirmation'),
  },
} satisfies StackTable;
