import type { Browser } from '@playwright/test';
import { slowPage } from './slowPage';

export interface Visit {
  /** Until the first screen can be read, ms */
  time: number;
  /** The script that came until then, as transferred, bytes */
  script: number;
}

/** A first visit to one of the built apps. */
export async function visit(browser: Browser, url: string, path: string, text: string): Promise<Visit> {
  const page = await slowPage(browser, url);
  await page.addInitScript(markText, text);
  // Asking the page itself would keep its processor busy.
  const isShown = page.waitForEvent('console', (message) => message.text() === 'shown');
  await page.goto(path, { waitUntil: 'commit' });
  await isShown;
  const result = await page.evaluate(() => ({
    time: performance.getEntriesByName('shown')[0].startTime,
    script: (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => new URL(name).pathname.endsWith('.js'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
  }));
  await page.context().close();
  return result;
}

/** Measured in the page, until the frame that shows the text. */
function markText(wanted: string) {
  new MutationObserver((_, observer) => {
    if (!document.body?.textContent.includes(wanted)) return;
    observer.disconnect();
    requestAnimationFrame(() => {
      performance.mark('shown');
      console.log('shown');
    });
  }).observe(document, { childList: true, subtree: true, characterData: true });
}
