import { Platform } from 'react-native';
import { knownLanguage } from '@/i18n/language';
import { chooseTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { kv } from '@/platform/kv';
import { cameraEndTexts } from './cameraEndTexts';

const storageKey = 'isCameraOpen';

/**
 * A phone short of memory ends the app while Android's camera is open, perhaps at every try, and nobody gets the photo.
 * What is stored meanwhile tells the next start.
 */
export async function whileCameraIsOpen<Result>(take: () => Promise<Result>): Promise<Result> {
  if (Platform.OS !== 'android') return take();
  await kv.set(storageKey, 'true').catch((error) => console.warn(error));
  try {
    return await take();
  } finally {
    kv.remove(storageKey).catch((error) => console.warn(error));
  }
}

/** Says how a photo gets here nonetheless: the phone's gallery needs far less memory than its camera. */
export async function tellOfCameraEnd() {
  if (!(await kv.get(storageKey))) return;
  await kv.remove(storageKey);
  const { title, message } = chooseTexts(cameraEndTexts, knownLanguage(), 'lookup');
  showAlert(title, message);
}
