import type { Browser, Locator, Page } from '@playwright/test';
import { openSession } from '../e2e/openSession';
import { slowPage } from './slowPage';

/** The way of somebody who is ill, from the home to the second question. */
const taps: { name: string; target: (page: Page) => Locator; text: string }[] = [
  { name: '"相談する" → choice of a member', target: button('相談する'), text: 'ユーザー選択' },
  { name: 'member → list of conditions', target: button('山田 太郎'), text: '発熱' },
  { name: 'condition → first question', target: button('発熱'), text: '1/9' },
  { name: 'answer → next card', target: button('OK'), text: '2/9' },
];

function button(name: string) {
  return (page: Page) => page.getByRole('button', { name, exact: true }).last();
}

/** Taps its way through the app, and tells how long each next screen's text took, ms. */
export async function tapThrough(browser: Browser, url: string) {
  const page = await slowPage(browser, url);
  await openSession(page, { path: '/release' });
  const times: Record<string, number> = {};
  for (const { name, target, text } of taps) {
    await target(page).waitFor();
    // People look before they tap.
    await page.waitForTimeout(1500);
    if (name.startsWith('answer')) await page.getByRole('radio').first().click();
    await target(page).scrollIntoViewIfNeeded();
    const { x, y, width, height } = (await target(page).boundingBox())!;
    await page.evaluate(measureTap, text);
    // A finger, unlike the test tool's click, asks the page nothing.
    await page.mouse.click(x + width / 2, y + height / 2);
    times[name] = await (await page.waitForFunction(tapTime, undefined, { polling: 500 })).jsonValue();
  }
  await page.context().close();
  return times;
}

/** Measures in the page, from the finger's lifting to the frame that shows the text. */
function measureTap(wanted: string) {
  performance.clearMarks();
  addEventListener(
    'click',
    ({ timeStamp }) =>
      new MutationObserver((_, observer) => {
        if (!document.body.textContent.includes(wanted)) return;
        observer.disconnect();
        requestAnimationFrame(() => performance.mark('shown', { detail: performance.now() - timeStamp }));
      }).observe(document.body, { childList: true, subtree: true, characterData: true }),
    { capture: true, once: true },
  );
}

const tapTime = () => (performance.getEntriesByName('shown')[0] as PerformanceMark | undefined)?.detail;
