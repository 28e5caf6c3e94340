import { lazyScreen } from '@/ui/lazyScreen';

const screens = () => import('./screens');

/** The questions about a member's mind, and what came of them. */
export const mentalCheckRoutes = {
  MentalCheck: { component: lazyScreen(screens, 'MentalCheck') },
  MentalCheckChatbot: { component: lazyScreen(screens, 'MentalCheckChatbot') },
  MentalExpiration: { component: lazyScreen(screens, 'MentalExpiration') },
  MentalCheckDetail: { component: lazyScreen(screens, 'MentalCheckSent') },
};
