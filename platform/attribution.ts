import { Adjust, AdjustConfig, AdjustEvent } from 'react-native-adjust';
import { settings } from '@/settings';
import { recordCall } from './recordCall';

export type AttributionEvent = {
  token: string;
  callbackId: string;
  parameters?: Record<string, string>;
};
export type Attribution = {
  start(): void;
  track(event: AttributionEvent): void;
};

const { appToken } = settings.attribution;

export const attribution: Attribution = {
  start() {
    if (!appToken) return recordCall('attribution', 'start');
    Adjust.initSdk(new AdjustConfig(appToken, AdjustConfig.EnvironmentProduction));
  },
  track({ token, callbackId, parameters = {} }) {
    if (!appToken) return recordCall('attribution', 'track', { token, callbackId, parameters });
    const event = new AdjustEvent(token);
    event.setCallbackId(callbackId);
    for (const [name, value] of Object.entries(parameters)) event.addCallbackParameter(name, value);
    Adjust.trackEvent(event);
  },
};
