import type { loadFonts as loadPhoneFonts } from './fonts';

/**
 * A browser loads the slices of the families that a page's characters need, and shows the text at once in a
 * system font until then: nobody waits for them. `scripts/web-fonts.mjs` writes the style sheet.
 */
export const loadFonts: typeof loadPhoneFonts = async () => {
  if (document.getElementById('fonts')) return;
  const sheet = document.createElement('link');
  Object.assign(sheet, { id: 'fonts', rel: 'stylesheet', href: '/fonts/fonts.css' });
  document.head.append(sheet);
};
