import { I18nManager } from 'react-native';
import { currentLocale, device, restartApp } from '@/platform/device';
import { kv } from '@/platform/kv';
import { push } from '@/platform/push';
import { wait } from '@/platform/wait';

const storageKey = 'restartedFor';
/** How long a restart takes at most, ms. Nothing may be drawn before it. */
const restartTime = 3000;

/** Takes effect with the next start. */
export function setLayoutDirection(isRTL: boolean) {
  I18nManager.forceRTL(isRTL);
}

/**
 * Restarts the app where its layout, or the language that it started with, isn't that of the phone; once only, where
 * the system doesn't mirror the app after the restart either.
 */
export async function followLanguage(): Promise<void> {
  const { localeTag, isRTL } = currentLocale();
  const hasChanged = localeTag !== device.localeTag;
  if (!hasChanged && isRTL === I18nManager.isRTL) return;
  if (!hasChanged && (await kv.get(storageKey)) === localeTag) return;
  await kv.set(storageKey, localeTag);
  setLayoutDirection(isRTL);
  // An app that was open has followed the last tap already.
  if (!hasChanged) await push.keepTap();
  await restartApp();
  await wait(restartTime);
}
