// Loaded together: whoever opens the first one goes on to the others.
export { MentalCheck } from './MentalCheck';
export { MentalCheckChatbot } from './MentalCheckChatbot';
export { MentalCheckSent } from './MentalCheckSent';
export { MentalExpiration } from './MentalExpiration';
