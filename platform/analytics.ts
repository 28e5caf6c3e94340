import {
  getAnalytics,
  logAppOpen,
  logEvent,
  logScreenView,
  resetAnalyticsData,
  setAnalyticsCollectionEnabled,
  setUserId,
} from '@react-native-firebase/analytics';
import { hasFirebase } from './firebase';
import { recordCall } from './recordCall';

export type Analytics = {
  enable(): void;
  appOpen(): void;
  screen(name: string, screenClass: string): void;
  event(name: string, parameters?: Record<string, string | number>): void;
  setUser(id: string): void;
  /** Forgets what was collected of the user. */
  reset(): void;
};

type Service = ReturnType<typeof getAnalytics>;

/** Gives nothing back, not even a promise: an effect would take that for what it runs at its end. */
function send(
  call: string,
  detail: Record<string, unknown>,
  run: (service: Service) => Promise<void> | void,
): void {
  if (!hasFirebase()) return recordCall('analytics', call, detail);
  Promise.resolve()
    .then(() => run(getAnalytics()))
    .catch((error) => console.warn('analytics', call, error));
}

export const analytics: Analytics = {
  enable: () => send('enable', {}, (service) => setAnalyticsCollectionEnabled(service, true)),
  appOpen: () => send('appOpen', {}, logAppOpen),
  screen: (name, screenClass) =>
    send('screen', { name, screenClass }, (service) =>
      logScreenView(service, { screen_name: name, screen_class: screenClass }),
    ),
  event: (name, parameters) =>
    send('event', { name, parameters }, (service) => logEvent(service, name, parameters)),
  setUser: (id) => send('setUser', { id }, (service) => setUserId(service, id)),
  reset: () => send('reset', {}, resetAnalyticsData),
};
