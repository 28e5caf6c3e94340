import { browser } from '@/platform/browser';

/** Opens a web page in the in-app browser, or with the system's own where that can't show it. */
export async function openPage(url: string) {
  try {
    if (await browser.canOpen(url)) {
      await browser.openInApp(url).catch(() => browser.openSystem(url));
    } else {
      await browser.openSystem(url);
    }
  } catch (error) {
    console.warn(error);
  }
}

/** Hands an address to the system, such as a phone number: what no app there can open stays unopened. */
export const openOutside = (url: string) =>
  browser.openSystem(url).catch((error: unknown) => console.warn(String(error)));
