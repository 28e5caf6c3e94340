import { settings } from '@/settings';
import { showAlert } from './alert';
import { browserTexts } from './browserTexts';
import { kv } from './kv';
import type { LocalNotification, Push, PushData } from './push';

const isPlayed = settings.releaseChannel === 'development';
const permission = 'notification';
const tapListeners = new Set<(data: PushData) => void>();

/**
 * A browser has no part in the messaging service: the app asks for no permission that would bring nothing. In development
 * this stands in for the service, with the app's own question, a fixed token and what the local service is told to push.
 */
export const push: Push = {
  createChannel: async () => {},
  permitted: async () => !isPlayed || (await kv.get(permission)) === 'true',
  asksUnprompted: false,
  request: () =>
    new Promise((resolve, reject) => {
      const { notifications, yes, no } = browserTexts();
      showAlert(notifications, undefined, [
        { text: no, style: 'cancel', onPress: () => resolve(false) },
        { text: yes, onPress: () => kv.set(permission, 'true').then(() => resolve(true), reject) },
      ]);
    }),
  token: async () => (isPlayed ? 'browser0'.repeat(8) : null),
  onForeground(listener) {
    if (!isPlayed || typeof EventSource === 'undefined') return () => {};
    const stream = new EventSource(`${settings.localService}/dev/push/stream`);
    stream.onmessage = ({ data }: MessageEvent<string>) => listener(JSON.parse(data) as PushData);
    return () => stream.close();
  },
  onBackground: () => {},
  onTap(listener) {
    tapListeners.add(listener);
    return () => {
      tapListeners.delete(listener);
    };
  },
  launchedBy: async () => null,
  keepTap: async () => {},
  show: async (notification) => showBanner(notification),
  dismissAll: async () => document.getElementById('notification')?.remove(),
  register: async () => null,
  unregister: async () => {},
};

/** Draws a notification at the top of the page, as a phone does; it leaves by itself. */
function showBanner({ title, message, data }: LocalNotification) {
  document.getElementById('notification')?.remove();
  const banner = document.createElement('div');
  banner.id = 'notification';
  banner.role = 'status';
  // What lies beside the button stays in reach.
  banner.style.cssText =
    'position: fixed; inset: 12px 12px auto; z-index: 10000; display: flex; pointer-events: none';

  const button = document.createElement('button');
  button.style.cssText = `flex: 1; max-width: 480px; margin: auto; padding: 12px 16px; border: 0; border-radius: 12px;
    background: #fff; color: #232323; box-shadow: 0 4px 20px rgba(0, 0, 0, 0.3); text-align: left; cursor: pointer;
    pointer-events: auto; font: 14px/21px Vododo-Veridez, sans-serif; overflow-wrap: anywhere`;
  const heading = document.createElement('strong');
  heading.style.cssText = 'display: block; font-family: Ronoto-Bold, sans-serif';
  heading.textContent = title;
  button.append(heading, message);

  const timer = setTimeout(() => banner.remove(), 8000);
  button.onclick = () => {
    clearTimeout(timer);
    banner.remove();
    tapListeners.forEach((listener) => listener(data));
  };
  document.body.append(banner);
  // A live region reads out what changes in it, not what it holds when it appears.
  banner.append(button);
}
