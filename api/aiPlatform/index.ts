import { settings } from '@/settings';
import { appconf, ReleaseChannel } from '../client/appconf';
import { Configuration } from './Configuration';
import * as enumerations from './enumerations';
import { layers } from './layers';
import type { Group } from './types';

/** The class, unlike the registry's group, notes in the development log that messages are asked for. */
class MessageApi extends layers.MessageApi {
  constructor(...args: ConstructorParameters<typeof layers.MessageApi>) {
    super(...args);
    const { messageListMessages } = this;
    Object.assign(this, {
      messageListMessages: (...asked: Parameters<typeof messageListMessages>) => {
        if (__DEV__) console.warn('Get Messages');
        return messageListMessages(...asked);
      },
    });
  }
}

/** Every group in its four layers, every enumeration and `Configuration`, under their own names. */
export const tavroApiExports = { ...layers, MessageApi, ...enumerations, Configuration };

const groups = {
  messages: 'Message',
  contact: 'Contact',
  appFeedback: 'AppFeedback',
  deviceToken: 'DeviceToken',
  registration: 'Registration',
  otp: 'Otp',
  auth: 'AuthPatient',
  patient: 'Patient',
  question: 'Question',
  consultation: 'Consultation',
  doctor: 'Doctor',
  bodyTemperature: 'BodyTemperature',
  relationship: 'Relationship',
  stressCheck: 'StressCheck',
  price: 'Price',
} as const;

let server: string | undefined;

/** Chosen at the first use, when the resource pack may have named another release channel. */
function currentServer() {
  const { production, development } = settings.servers.aiPlatform;
  server ??= appconf.release_channel === ReleaseChannel.PRODUCTION ? production : development;
  return server;
}

/** The groups that the app calls on the AI platform's own server. */
export const tavroApi = {} as { readonly [Key in keyof typeof groups]: Group<(typeof groups)[Key]> };
for (const [key, group] of Object.entries(groups)) {
  let built: object | undefined;
  const get = () => (built ??= layers[`${group}ApiFactory`]({}, currentServer()));
  Object.defineProperty(tavroApi, key, { enumerable: true, get });
}
