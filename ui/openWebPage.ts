import { browser } from '@/platform/browser';

/**
 * Opens a web address that was tapped above the app, or with whatever the system has for it. `page` stands
 * in for the address where another page is to be shown.
 */
export async function openWebPage(address: string, page = address): Promise<void> {
  try {
    if (await browser.canOpen(address)) await browser.openInApp(page).catch(() => browser.openSystem(page));
    else await browser.openSystem(page);
  } catch (error) {
    console.warn('web page', error);
  }
}
