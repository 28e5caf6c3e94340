import Constants from 'expo-constants';
import type { DeviceInfo, restartApp as phoneRestart } from './device';

const version = Constants.expoConfig?.version ?? '';

/** The browser counts as an Android phone, so that it takes the same roads through the app. */
export const device: DeviceInfo = {
  os: 'android',
  model: 'Browser',
  type: 'phone',
  localeTag: navigator.language || 'ja-JP',
  isRTL: /^(ar|fa|he|ur)\b/.test(navigator.language),
  // Tests run without media queries.
  hasMouse: !!window.matchMedia?.('(hover: hover) and (pointer: fine)').matches,
  appVersion: version,
  buildVersion: version,
  name: async () => 'Browser',
};

export const restartApp: typeof phoneRestart = async () => window.location.reload();
