import type { Analytics } from './analytics';
import { recordCall } from './recordCall';

export const analytics: Analytics = {
  enable: () => recordCall('analytics', 'enable'),
  appOpen: () => recordCall('analytics', 'appOpen'),
  screen: (name, screenClass) => recordCall('analytics', 'screen', { name, screenClass }),
  event: (name, parameters) => recordCall('analytics', 'event', { name, parameters }),
  setUser: (id) => recordCall('analytics', 'setUser', { id }),
  reset: () => recordCall('analytics', 'reset'),
};
