import { lazyScreen } from '@/ui/lazyScreen';

const screens = () => import('./screens');

/** The questions about a member's mind, and what came of them. */
export const mentalCheckRoutes = {
  MentalCheck: lazyScreen(screens, 'MentalCheck'),
  MentalCheckChatbot: lazyScreen(screens, 'MentalCheckChatbot'),
  MentalExpiration: lazyScreen(screens, 'MentalExpiration'),
  MentalCheckDetail: lazyScreen(screens, 'MentalCheckSent'),
};
