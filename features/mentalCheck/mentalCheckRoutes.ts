import type { StackTable } from '@/ui/createStack';
import { Placeholder } from '@/ui/Placeholder';

/** The questions about a member's mind, and what came of them. */
export const mentalCheckRoutes = {
  MentalCheck: { component: Placeholder },
  MentalCheckChatbot: { component: Placeholder },
  MentalExpiration: { component: Placeholder },
  MentalCheckDetail: { component: Placeholder, initialParams: {} },
} satisfies StackTable;
