import type { fontAssetMap as phoneFonts } from './fontAssetMap';

/** The browser's fonts come in slices from a style sheet: the phones' whole files stay out of its build. */
export const fontAssetMap: Partial<typeof phoneFonts> = {};
