import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { browser } from '@/platform/browser';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { media } from '@/platform/media';

export type MediaSource = 'camera' | 'library';

/** What the user reads before the system asks for access, and after it was refused. */
export interface MediaAccessTexts {
  title: string;
  reason?: string;
  back: string;
  goOn: string;
  refused: string;
  toSettings: string;
  cancel: string;
  openSettings: string;
}

const textKeys = { camera: 'camera', library: 'gallery', location: 'location' } as const;

/** The texts of the key tables. */
export function accessTexts(
  to: MediaSource | 'location',
  reason?: TextKey,
  title?: TextKey,
): MediaAccessTexts {
  const key = textKeys[to];
  return {
    title: IMLocalized(title ?? `txt_${key}_permission`),
    reason: reason && IMLocalized(reason),
    back: IMLocalized('txt_not_allowed'),
    goOn: IMLocalized('txt_continue'),
    refused: IMLocalized(`txt_you_need_access_external_${key}`),
    toSettings: IMLocalized('txt_go_to_settings_screen'),
    cancel: IMLocalized('txt_setting_cancel'),
    openSettings: IMLocalized('txt_setting_transition'),
  };
}

/** On Android tells what the access is for, and gives whether the user wants to go on; iOS explains it itself. */
export const explainAccess = ({ title, reason, back, goOn }: MediaAccessTexts) =>
  new Promise<boolean>((resolve) => {
    if (device.os !== 'android') return resolve(true);
    const answers = [
      { text: back, style: 'cancel' as const, onPress: () => resolve(false) },
      { text: goOn, onPress: () => resolve(true) },
    ];
    showAlert(title, reason, answers);
  });

/** Asks the system; with a storage key a granted permission is remembered, and the library not asked for again. */
export async function obtainAccess(source: MediaSource, storageKey?: string): Promise<boolean> {
  // Not so the camera: Android may have allowed it for one time only, and shows black from then on.
  if (source === 'library' && storageKey && (await kv.get(storageKey).catch(() => null))) return true;
  const granted = await media.permission(source).catch(() => false);
  if (granted && storageKey) kv.set(storageKey, 'true').catch((error) => console.warn(error));
  return granted;
}

/** `goOn` is what can be done without the access, in place of doing nothing. */
export const offerSettings = (
  { refused, toSettings, cancel, openSettings }: MediaAccessTexts,
  goOn?: { text: string; onPress: () => void },
) =>
  showAlert(refused, toSettings, [
    { text: cancel, style: 'cancel', ...goOn },
    { text: openSettings, onPress: () => void browser.openAppSettings() },
  ]);
