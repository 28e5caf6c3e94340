import type { loadFonts as loadPhoneFonts } from './fonts';

const AFTER_FIRST_SCREEN = 1000;
let isAsked = false;

/**
 * A browser loads the slices of the families that a page's characters need, and shows the text at once in a
 * system font until then: nobody waits for them. `scripts/web-fonts.mjs` writes the style sheet.
 */
export const loadFonts: typeof loadPhoneFonts = async () => {
  if (isAsked) return;
  isAsked = true;
  const sheet = document.createElement('link');
  Object.assign(sheet, { rel: 'stylesheet', href: '/fonts/fonts.css' });
  // A slow phone is busy with the first screen: its typeface can come a moment later.
  setTimeout(() => document.head.append(sheet), AFTER_FIRST_SCREEN);
};
