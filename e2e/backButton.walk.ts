import path from 'node:path';
import { chromium } from '@playwright/test';
import { button, expect, test } from './fixtures';
import { installedChromium } from './installed';
import { openSignUp } from './openSignUp';

declare const chrome: { tabs: { goBack: () => Promise<void> } };

const extension = path.join(__dirname, 'files/backButton');

/** The browser's own button skips what a page has added to its history without a touch; `page.goBack` doesn't. */
test('several presses of the back button in a row stay in the app', async ({ baseURL, locale, viewport }) => {
  const browser = await chromium.launchPersistentContext('', {
    executablePath: installedChromium(),
    ignoreDefaultArgs: ['--disable-extensions'],
    args: [`--load-extension=${extension}`],
    baseURL,
    locale,
    viewport,
  });
  const worker = browser.serviceWorkers()[0] ?? (await browser.waitForEvent('serviceworker'));
  const goBack = () => worker.evaluate(() => chrome.tabs.goBack());
  const page = await browser.newPage();
  await page.goto('/');
  await openSignUp(page);
  await expect(page.getByRole('heading', { name: '電話番号の登録' })).toBeVisible();
  await goBack();
  // A look at the page would count as a touch.
  await page.waitForTimeout(1000);
  await goBack();
  await expect(button(page, '初めての方はこちら')).toBeVisible();
  await browser.close();
});
