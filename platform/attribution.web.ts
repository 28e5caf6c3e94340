import type { Attribution } from './attribution';
import { recordCall } from './recordCall';

/** Attribution tells which advertisement led to an install: a browser has nothing to tell. */
export const attribution: Attribution = {
  start: () => recordCall('attribution', 'start'),
  track: (event) => recordCall('attribution', 'track', event),
};
