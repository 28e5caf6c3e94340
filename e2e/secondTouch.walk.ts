import type { Locator, Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

/**
 * Touches at the same place, as people do who tremble or doubt. They are 0.7 s apart, though the page, like one on a busy
 * phone, gets each of them so late that by the third whatever sleeps for a while is awake.
 */
async function touchThrice(page: Page, target: Locator) {
  await target.scrollIntoViewIfNeeded();
  const { x, y, width, height } = (await target.boundingBox())!;
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  const phone = await page.context().newCDPSession(page);
  const timestamp = Date.now() / 1000;
  for (const time of [timestamp, timestamp + 0.7, timestamp + 1.4]) {
    await phone.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp: time });
    await phone.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp: time });
    await page.waitForTimeout(1200);
  }
}

test('a second or third touch answers no question, chooses nobody and pays nothing', async ({
  page,
  signIn,
  requests,
}) => {
  await signIn();
  const touch = (name: string | RegExp) => touchThrice(page, button(page, name).last());
  await touch('相談する');
  await page.getByText('山田 太郎').last().click();
  await button(page, '症状を自由に書いて相談する').click();
  await page.getByRole('textbox').fill('昨夜から熱があります');
  await touch('OK');
  await touch('スキップ');
  await page.getByText('おすすめの市販薬').click();
  await touch('OK');
  await button(page, 'この内容で相談する').click();
  await page.getByRole('radio', { name: /^指名 / }).click();
  await button(page, '検索する').click();
  await button(page, /^岡本 真理子/).click();
  // The checkout comes back, and its paying button lies under the finger.
  await touch(/個人相談料：500pt$/);
  await expect(button(page, /^上記の内容で医師に相談する/)).toBeVisible();
  expect(await requests('/consultations')).toEqual([]);
});
