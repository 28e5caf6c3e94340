import type { Browser, Page } from '@playwright/test';
import { openSession } from '../e2e/openSession';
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
  const [time] = await openUntil(page, path, [text]);
  const script = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name }) => new URL(name).pathname.endsWith('.js'))
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0),
  );
  await page.context().close();
  return { time: time!, script };
}

/** Known only once the place is */
const hospital = '三軒茶屋ひなた内科';

/**
 * What people do every morning: they open the app signed in, with its files in the browser. This is their second visit,
 * the slowest of the later ones: only here does the browser store the compiled code as well. Times in ms.
 */
export async function visitHomeAgain(browser: Browser, url: string) {
  const page = await slowPage(browser, url, {
    permissions: ['geolocation'],
    geolocation: { latitude: 35.6437, longitude: 139.6699 },
  });
  await openSession(page, { path: '/release' });
  await page.getByText(hospital).waitFor();
  // The home loads what is opened next.
  await page.waitForTimeout(3000);
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Network.enable');
  await devtools.send('Network.emulateNetworkConditions', mobileNetwork);
  const [cards, hospitals] = await openUntil(page, '/release', ['デジタルワクチン手帳', hospital]);
  await page.context().close();
  return { 'cards with text': cards!, 'hospitals nearby': hospitals! };
}

/** Latency in ms, throughput in bytes a second */
const mobileNetwork = {
  offline: false,
  latency: 170,
  downloadThroughput: 9e6 / 8,
  uploadThroughput: 9e6 / 8,
};

/** Opens a path, and tells when each text could be read, ms. */
async function openUntil(page: Page, path: string, texts: string[]) {
  await page.addInitScript(markTexts, texts);
  // Asking the page itself would keep its processor busy.
  const areShown = texts.map((text) =>
    page.waitForEvent('console', (message) => message.text() === `shown ${text}`),
  );
  await page.goto(path, { waitUntil: 'commit' });
  await Promise.all(areShown);
  return page.evaluate(
    (names) => names.map((name) => performance.getEntriesByName(name)[0]!.startTime),
    texts.map((text) => `shown ${text}`),
  );
}

/** Measured in the page, until the frame that shows each text. */
function markTexts(texts: string[]) {
  for (const text of texts) {
    new MutationObserver((_, observer) => {
      if (!document.body?.textContent.includes(text)) return;
      observer.disconnect();
      requestAnimationFrame(() => {
        performance.mark(`shown ${text}`);
        console.log(`shown ${text}`);
      });
    }).observe(document, { childList: true, subtree: true, characterData: true });
  }
}
