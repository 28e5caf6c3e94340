import type { StackTable } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** The request for a visit, over any other screen. */
export const houseCallRoutes = {
  HouseCallConfirmation: { component: Placeholder },
} satisfies StackTable;
