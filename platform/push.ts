import {
  deleteToken,
  getMessaging,
  getToken,
  onMessage,
  setBackgroundMessageHandler,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import { requireNativeModule } from 'expo';
import * as Notifications from 'expo-notifications';
import { device } from './device';
import { hasFirebase } from './firebase';
import { kv } from './kv';

/** The data fields of a push message. */
export type PushData = Record<string, string>;

export type PushChannel = { id: string; name: string; description: string; sound: boolean };
export type LocalNotification = { channel: string; title: string; message: string; data: PushData };

export type Push = {
  /** Creates an Android notification channel of high importance that vibrates. */
  createChannel(channel: PushChannel): Promise<void>;
  permitted(): Promise<boolean>;
  /** Whether an app may ask for the permission by itself: in a browser it waits for the user to want it. */
  asksUnprompted: boolean;
  /** Asks for the permission; gives whether it was granted. */
  request(): Promise<boolean>;
  /** The messaging service's token of this device, null where the service is not set up. */
  token(): Promise<string | null>;
  /** Calls back for messages that arrive while the app is open; gives the way to stop it. */
  onForeground(listener: (data: PushData) => void): () => void;
  /** Calls back for messages that arrive while the app is closed or in the background. */
  onBackground(listener: (data: PushData) => Promise<void>): void;
  /** Calls back with the data of a notification that the user taps; gives the way to stop it. */
  onTap(listener: (data: PushData) => void): () => void;
  /** The data of the notification whose tap started the app, told once. */
  launchedBy(): Promise<PushData | null>;
  /** Keeps the last tap while the app restarts itself: the system doesn't tell the new start of it. */
  keepTap(): Promise<void>;
  /** Shows a notification of the app itself. */
  show(notification: LocalNotification): Promise<void>;
  /** Takes away all notifications that the system still shows. */
  dismissAll(): Promise<void>;
  /** Has an iPhone take messages, which it shows by itself; gives Apple's token for it, and null on other devices. */
  register(): Promise<string | null>;
  /** Ends the messages for whoever was signed in, whether a server hears of it or not. */
  unregister(): Promise<void>;
};

// A message that arrives while the app is open is for the app to show: the system shows what the app hands it.
Notifications.setNotificationHandler({
  handleNotification: async ({ request }) => {
    const isOwn = (request.trigger as { type?: string } | null)?.type !== 'push';
    return { shouldShowBanner: isOwn, shouldShowList: isOwn, shouldPlaySound: isOwn, shouldSetBadge: isOwn };
  },
});

interface AppleTokens {
  getDevicePushTokenAsync(): Promise<string>;
}

const isPermitted = ({ granted, ios }: Notifications.NotificationPermissionsStatus) =>
  granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;

const dataOf = (message: RemoteMessage) => (message.data ?? {}) as PushData;

/** The fields of a message as an iPhone gives them; the app's own notifications have none. */
const payloadOf = ({ trigger }: Notifications.NotificationRequest) =>
  (trigger as { payload?: PushData & { data?: PushData } } | null)?.payload;

/** What a notification came with. */
function dataOfRequest(request: Notifications.NotificationRequest): PushData {
  const payload = payloadOf(request);
  return (request.content.data ?? payload?.data ?? payload ?? {}) as PushData;
}

/** Messages that come straight from Apple: the messaging service passes on its own alone. */
function onAppleMessage(listener: (data: PushData) => void) {
  const subscription = Notifications.addNotificationReceivedListener(({ request }) => {
    const payload = payloadOf(request);
    if (payload && !('gcm.message_id' in payload)) listener(dataOfRequest(request));
  });
  return () => subscription.remove();
}

const keptTap = 'tappedNotification';
let lastTap: PushData | null = null;

// The launching tap is reported both as the last response and to the first listener.
const taken = new Set<string>();
function take(response: Notifications.NotificationResponse | null): PushData | null {
  if (!response) return null;
  const { request } = response.notification;
  if (taken.has(request.identifier)) return null;
  taken.add(request.identifier);
  return (lastTap = dataOfRequest(request));
}

const takeBack = () => deleteToken(getMessaging());

/**
 * The end of the former person's token on Android. A log-out doesn't wait for it, so the next person does: a late end
 * would take their token away. One that has failed, as without a network, is tried again first.
 */
let takenBack: Promise<void> = Promise.resolve();

export const push: Push = {
  async createChannel({ id, name, description, sound }) {
    await Notifications.setNotificationChannelAsync(id, {
      name,
      description,
      importance: Notifications.AndroidImportance.HIGH,
      enableVibrate: true,
      vibrationPattern: [0, 300],
      // Only null is silent: left out, it is the phone's own sound.
      ...(!sound && { sound: null }),
    });
  },
  permitted: async () => isPermitted(await Notifications.getPermissionsAsync()),
  asksUnprompted: true,
  request: async () => isPermitted(await Notifications.requestPermissionsAsync()),
  async token() {
    if (!hasFirebase()) return null;
    await (takenBack = takenBack.catch(takeBack));
    return getToken(getMessaging());
  },
  onForeground(listener) {
    const stops = [onAppleMessage(listener)];
    if (hasFirebase()) stops.push(onMessage(getMessaging(), (message) => listener(dataOf(message))));
    return () => stops.forEach((stop) => stop());
  },
  onBackground(listener) {
    if (hasFirebase()) setBackgroundMessageHandler(getMessaging(), (message) => listener(dataOf(message)));
  },
  onTap(listener) {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) => {
      const data = take(response);
      if (data) listener(data);
    });
    return () => subscription.remove();
  },
  async launchedBy() {
    const kept = await kv.get(keptTap);
    await kv.remove(keptTap);
    const tap = take(Notifications.getLastNotificationResponse());
    if (tap || !kept) return tap;
    return (lastTap = JSON.parse(kept) as PushData);
  },
  async keepTap() {
    const tap = take(Notifications.getLastNotificationResponse()) ?? lastTap;
    if (tap) await kv.set(keptTap, JSON.stringify(tap));
  },
  dismissAll: () => Notifications.dismissAllNotificationsAsync(),
  async register() {
    if (device.os !== 'ios') return null;
    // Not by the library's function: after a log-out that came before Apple's answer, it would wait for that for good.
    return requireNativeModule<AppleTokens>('ExpoPushTokenManager').getDevicePushTokenAsync();
  },
  async unregister() {
    if (device.os === 'ios') return Notifications.unregisterForNotificationsAsync();
    if (!hasFirebase()) return;
    takenBack = takenBack.catch(() => {}).then(takeBack);
    takenBack.catch((error) => console.warn(String(error)));
  },
  async show({ channel, title, message, data }) {
    await Notifications.scheduleNotificationAsync({
      content: {
        title,
        body: message,
        data,
        // On an iPhone's icon it would stay for good.
        badge: device.os === 'ios' ? undefined : 10,
        sound: 'default',
        vibrate: [0, 300],
        autoDismiss: true,
      },
      trigger: { channelId: channel },
    });
  },
};
