import type { Browser } from '@playwright/test';

const PROCESSOR_SLOWDOWN = 4;

/** A page as on a cheap phone, in a browser that has never seen the app. Close its context after use. */
export async function slowPage(browser: Browser, baseURL: string) {
  const context = await browser.newContext({
    baseURL,
    locale: 'ja-JP',
    viewport: { width: 390, height: 844 },
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: PROCESSOR_SLOWDOWN });
  return page;
}
