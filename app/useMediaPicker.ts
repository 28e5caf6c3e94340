import { useRef } from 'react';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { browser } from '@/platform/browser';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { media, type MediaFile, type MediaOptions } from '@/platform/media';

export type MediaSource = 'camera' | 'library';

/** What the user reads before the system asks for access, and after it was refused. */
export interface MediaAccessTexts {
  title: string;
  reason: string;
  back: string;
  goOn: string;
  refused: string;
  toSettings: string;
  cancel: string;
  openSettings: string;
}

export type MediaPurpose = 'medical_consultation' | 'profile_add' | 'for_pcr';

const sourceKeys = { camera: 'camera', library: 'gallery' } as const;

function accessTexts(purpose: MediaPurpose, source: MediaSource): MediaAccessTexts {
  const key = sourceKeys[source];
  return {
    title: IMLocalized(
      purpose === 'medical_consultation' ? 'txt_media_upload_permission' : `txt_${key}_permission`,
    ),
    reason: IMLocalized(`txt_${key}_permission_${purpose}`),
    back: IMLocalized('txt_not_allowed'),
    goOn: IMLocalized('txt_continue'),
    refused: IMLocalized(`txt_you_need_access_external_${key}`),
    toSettings: IMLocalized('txt_go_to_settings_screen'),
    cancel: IMLocalized('txt_setting_cancel'),
    openSettings: IMLocalized('txt_setting_transition'),
  };
}

/** Android's users learn what the access is for before the system asks; iOS shows its own explanation. */
const explain = ({ title, reason, back, goOn }: MediaAccessTexts) =>
  new Promise<boolean>((resolve) => {
    if (device.os !== 'android') return resolve(true);
    showAlert(title, reason, [
      { text: back, style: 'cancel', onPress: () => resolve(false) },
      { text: goOn, onPress: () => resolve(true) },
    ]);
  });

const libraryKey = 'galleryPermission';

/** The system is asked for the camera each time, for the library until it has granted it. */
async function obtainAccess(source: MediaSource) {
  if (source === 'camera') return media.permission('camera');
  if (await kv.get(libraryKey)) return true;
  const granted = await media.permission('library');
  if (granted) await kv.set(libraryKey, 'true');
  return granted;
}

const offerSettings = ({ refused, toSettings, cancel, openSettings }: MediaAccessTexts) =>
  showAlert(refused, toSettings, [
    { text: cancel, style: 'cancel' },
    { text: openSettings, onPress: () => void browser.openAppSettings() },
  ]);

interface Options {
  /** Explains again only after the screen has been closed. */
  explainOnce?: boolean;
}

/**
 * The way to a photo or video of the user's: explains what the access is for, asks the system, remembers the
 * library's permission and offers the settings after a refusal. It gives null when nothing was taken or chosen.
 * A screen that has its own texts passes them in place of a purpose.
 */
export function useMediaPicker(
  texts: MediaPurpose | ((source: MediaSource) => MediaAccessTexts),
  { explainOnce = false }: Options = {},
) {
  const hasExplained = useRef(false);

  const open = async (source: MediaSource, options: MediaOptions) => {
    const wording = typeof texts === 'function' ? texts(source) : accessTexts(texts, source);
    if (!(explainOnce && hasExplained.current)) {
      if (!(await explain(wording))) return null;
      hasExplained.current = true;
    }
    if (!(await obtainAccess(source))) {
      offerSettings(wording);
      return null;
    }
    return source === 'camera' ? media.take(options) : media.choose(options);
  };

  return (source: MediaSource, options: MediaOptions): Promise<MediaFile | null> =>
    open(source, options).catch((error) => {
      console.warn('The photos cannot be opened:', error);
      return null;
    });
}
