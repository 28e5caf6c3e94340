import { session } from '@/app/session/session';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { push, type PushData } from '@/platform/push';

const channel = 'tavro_android';
const iosTokenKey = 'deviceTokenIOS';
/** The channel of the user who signed in, created by the log-in. */
const userChannelKey = 'defaultChannel';
/** The system tells it once a start, while a log-out clears what is stored. */
let iosToken: string | undefined;

/** Runs before anything is shown: the system also starts the app only to hand it a message. */
export function init_notifications() {
  push
    .createChannel({
      id: channel,
      name: channel,
      description: 'A channel to create notification',
      sound: false,
    })
    .catch((error) => console.warn(error));
  push.onBackground(async (data) => {
    const userChannel = await kv.get(userChannelKey).catch(() => null);
    await displayNotification(data, userChannel || channel);
  });
  push.onRegistered((token) => {
    if (device.os !== 'ios') return;
    iosToken = token;
    kv.set(iosTokenKey, token).catch((error) => console.warn(error));
  });
  // Each start registers the phone anew.
  session
    .isHeld()
    .then((isHeld) => (isHeld ? undefined : push.accept(false)))
    .catch((error) => console.warn(error));
}

/** Messages are about somebody's health: after a log-out none may appear on a phone that others use. */
export async function displayNotification(data: PushData, onChannel = channel) {
  if (!(await session.isHeld())) return;
  await push.show({ channel: onChannel, title: 'TAVRO', message: data.message ?? '', data });
}

export const pushNotifications = {
  /** Never fails: an answer that can't be had counts as "no". */
  allowsNotificationsAsync: () => push.permitted().catch(() => false),
  requestPermissionsAsync: () => push.request(),
  getDevicePushTokenAsync: () => push.token(),
};

/** Every token under which this device may receive messages: an iPhone has the system's and the service's. */
export async function registeredPushTokens(): Promise<string[]> {
  const calls = [registeredPushToken(), pushNotifications.getDevicePushTokenAsync()];
  const tokens = await Promise.all(calls.map((call) => call.catch(() => null)));
  return [...new Set(tokens)].filter((token) => token !== null);
}

/** The token under which the server knows this device. */
export async function registeredPushToken(): Promise<string | null> {
  if (device.os !== 'ios') return pushNotifications.getDevicePushTokenAsync();
  return iosToken ?? kv.get(iosTokenKey);
}
