import type { Browser, BrowserContextOptions } from '@playwright/test';

const PROCESSOR_SLOWDOWN = 4;

/** A page as on a cheap phone, in a browser that has never seen the app. Close its context after use. */
export async function slowPage(browser: Browser, baseURL: string, options?: BrowserContextOptions) {
  const context = await browser.newContext({
    baseURL,
    locale: 'ja-JP',
    viewport: { width: 390, height: 844 },
    ...options,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: PROCESSOR_SLOWDOWN });
  return page;
}
