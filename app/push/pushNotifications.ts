import { session } from '@/app/session/session';
import { kv } from '@/platform/kv';
import { push, type PushData } from '@/platform/push';

const channel = 'tavro_android';
const appleTokenKey = 'deviceTokenIOS';
/** The channel of the user who signed in, created by the log-in. */
const userChannelKey = 'defaultChannel';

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
  // The messaging service registers an iPhone at each start, and may have been out of Android's reach at the log-out.
  session
    .isHeld()
    .then((isHeld) => (isHeld ? undefined : push.unregister()))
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
  const calls = [kv.get(appleTokenKey), push.token()];
  const tokens = await Promise.all(calls.map((call) => call.catch(() => null)));
  return [...new Set(tokens)].filter((token) => token !== null);
}

/** Has this device take messages, and gives the token under which the server is to know it. */
export async function registerForPush(): Promise<string | null> {
  const appleToken = await push.register();
  if (!appleToken) return push.token();
  // A log-out doesn't wait for Apple.
  await kv.set(appleTokenKey, appleToken);
  return appleToken;
}
