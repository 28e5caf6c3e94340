import { kv } from '@/platform/kv';
import { push } from '@/platform/push';

/** A device that can't store it is signed in all the same. */
export const keepSignInTime = () => kv.set('time_sign_in', new Date().toISOString()).catch(() => {});

/** Opens the user's notification channel, on which messages show that arrive while the app is closed. */
export async function openDefaultChannel(authId: string) {
  try {
    await kv.set('defaultChannel', authId);
    await push.createChannel({
      id: authId,
      name: 'defaul_channel',
      description: 'A channel to categorise your notifications',
      sound: true,
    });
  } catch (error) {
    console.warn('notification channel', error);
  }
}
