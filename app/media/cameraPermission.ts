import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { kv } from '@/platform/kv';
import { accessTexts, explainAccess, obtainAccess, offerSettings } from './mediaAccess';

const storageKey = 'cameraPermission';

/** The steps before a screen that reads codes; each of those screens says what follows a "no". */
export const cameraPermission = {
  /** The system has granted it before. */
  isRemembered: async () => Boolean(await kv.get(storageKey).catch(() => null)),
  explain: (reason: TextKey) => explainAccess(accessTexts('camera', reason)),
  obtain: () => obtainAccess('camera', storageKey),
  /** Goes on to a screen where a code can be typed, too: whoever has allowed the camera before gets there without it. */
  async ifGranted(reason: TextKey, goOn: () => void) {
    if (!(await cameraPermission.explain(reason))) return;
    const wasGranted = await cameraPermission.isRemembered();
    if (await cameraPermission.obtain()) return goOn();
    const anyway = { text: IMLocalized('txt_continue'), onPress: goOn };
    cameraPermission.offerSettings(wasGranted ? anyway : undefined);
  },
  /** After a refusal, which only the system's settings can take back. */
  offerSettings: (goOn?: Parameters<typeof offerSettings>[1]) => offerSettings(accessTexts('camera'), goOn),
};
