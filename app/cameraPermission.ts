import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { kv } from '@/platform/kv';
import { media } from '@/platform/media';

const storageKey = 'cameraPermission';

/** The steps before a screen that reads codes; each of those screens says what follows a "no". */
export const cameraPermission = {
  /** On Android tells what the camera is for, and gives whether the user wants to go on. */
  explain: (reason: TextKey) =>
    new Promise<boolean>((resolve) => {
      if (device.os !== 'android') return resolve(true);
      showAlert(IMLocalized('txt_camera_permission'), IMLocalized(reason), [
        { text: IMLocalized('txt_not_allowed'), style: 'cancel', onPress: () => resolve(false) },
        { text: IMLocalized('txt_continue'), onPress: () => resolve(true) },
      ]);
    }),

  /** Asks the system once: a granted permission is remembered. */
  async obtain(): Promise<boolean> {
    if (await kv.get(storageKey).catch(() => null)) return true;
    const granted = await media.permission('camera').catch(() => false);
    if (granted) kv.set(storageKey, 'true').catch((error) => console.warn(error));
    return granted;
  },
};
