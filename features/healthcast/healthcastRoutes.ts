import type { StackTable } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** How the forecast came about, over it. */
export const healthcastRoutes = {
  HealthForCaastDetailsModal: { component: Placeholder },
} satisfies StackTable;
