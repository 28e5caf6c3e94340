import type { Browser, Locator, Page } from '@playwright/test';
import { openSession } from '../e2e/openSession';
import { slowPage } from './slowPage';

interface Tap {
  name: string;
  target: (page: Page) => Locator;
  /** What the next screen shows */
  text: string;
}

/** The way of somebody who is ill, from the home to the second question. */
const consultation: Tap[] = [
  { name: '"相談する" → choice of a member', target: button('相談する'), text: 'ユーザー選択' },
  { name: 'member → list of conditions', target: button('山田 太郎'), text: '発熱' },
  { name: 'condition → first question', target: button('発熱'), text: '1/9' },
  { name: 'answer → next card', target: button('OK'), text: '2/9' },
];

/** What people open every day, each from the home. */
const everyDay: Tap[][] = [
  [{ name: 'tab "病院・薬局"', target: tab('病院・薬局'), text: 'お近くの病院・ドラッグストア' }],
  [
    { name: 'bell → inbox', target: button(/^お知らせ/), text: '健診のご案内' },
    { name: 'notice → its text', target: button(/^健診のご案内/), text: '市民ホール' },
  ],
  [{ name: 'profile', target: button('プロフィール'), text: 'よくある質問' }],
  [
    { name: 'vaccinations → choice of a member', target: button(/^デジタルワクチン/), text: 'ユーザー選択' },
    { name: 'member → vaccination notebook', target: button('山田 太郎'), text: '新型コロナワクチン' },
  ],
];

function button(name: string | RegExp) {
  return (page: Page) => page.getByRole('button', { name, exact: true }).last();
}

function tab(name: string) {
  return (page: Page) => page.getByRole('tab', { name });
}

/** Taps its way through the app, and tells how long each next screen's text took, ms. */
export async function tapThrough(browser: Browser, url: string) {
  const times: Record<string, number> = {};
  for (const taps of [consultation, ...everyDay]) {
    const page = await slowPage(browser, url);
    await openSession(page, { path: '/release' });
    for (const tap of taps) times[tap.name] = await timeOf(tap, page);
    await page.context().close();
  }
  return times;
}

async function timeOf({ name, target, text }: Tap, page: Page) {
  await target(page).waitFor();
  // People look before they tap.
  await page.waitForTimeout(2500);
  if (name.startsWith('answer')) await page.getByRole('radio').first().click();
  await target(page).scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target(page).boundingBox())!;
  await page.evaluate(measureTap, text);
  // A finger, unlike the test tool's click, asks the page nothing.
  await page.mouse.click(x + width / 2, y + height / 2);
  return (await page.waitForFunction(tapTime, undefined, { polling: 500 })).jsonValue();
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
