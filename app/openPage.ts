import { browser } from '@/platform/browser';

/** Hospitals and shops also give the address of their page without its protocol, and no system opens that. */
const withProtocol = (address: string) => address.trim().replace(/^(?![a-z-]+:)/i, 'https://');

/** Opens a web page in the in-app browser, or with the system's own where that can't show it. */
export async function openPage(address: string) {
  const url = withProtocol(address);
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
export const openOutside = (address: string) =>
  browser.openSystem(withProtocol(address)).catch((error: unknown) => console.warn(String(error)));
