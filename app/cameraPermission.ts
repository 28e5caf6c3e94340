import type { TextKey } from '@/i18n/IMLocalized';
import { accessTexts, explainAccess, obtainAccess } from './mediaAccess';

/** The steps before a screen that reads codes; each of those screens says what follows a "no". */
export const cameraPermission = {
  explain: (reason: TextKey) => explainAccess(accessTexts('camera', reason)),
  obtain: () => obtainAccess('camera', 'cameraPermission'),
};
