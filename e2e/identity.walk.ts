import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Takes an account on the page that the identity provider opens in a window of its own. */
async function choose(page: Page, name: string | RegExp, open: () => Promise<unknown>) {
  const [provider] = await Promise.all([page.waitForEvent('popup'), open()]);
  // The window closes under the click.
  await provider.getByRole('button', { name }).evaluate((account) => setTimeout(() => account.click()));
}

async function enterCity(page: Page, resident: string) {
  await button(page, '自治体IDでログイン').click();
  await choose(page, resident, () => button(page, 'みどり市').click());
}

async function passNotifications(page: Page) {
  await button(page, '今はやらない').click();
  await expect(page.getByRole('tab', { name: 'ホーム' })).toBeVisible();
}

async function startAgain(page: Page) {
  await page.evaluate(() => localStorage.clear());
  await page.goto('/');
}

test('a municipal ID makes an account once, and opens it from then on', async ({ page, requests }) => {
  // The walk's own looks at the page would count as taps, which open a page without being asked.
  await page.evaluate(() =>
    Object.defineProperty(navigator, 'userActivation', { value: { isActive: false } }),
  );
  await enterCity(page, '佐々木 翔');
  await expect(page.getByRole('alertdialog', { name: '別のページを開きます' })).toBeVisible();
  await choose(page, '同意してTavroに戻る', () => button(page, '開く').click());

  const email = page.getByRole('textbox', { name: 'メールアドレス' });
  await expect(email).toHaveValue('sho.sasaki@example.com');
  await button(page, '次へ').click();
  await expect(page.getByRole('textbox', { name: '姓', exact: true })).toHaveValue('佐々木');
  await button(page, '次へ').click();
  await expect(page.getByText('男性')).toBeVisible();
  await button(page, '次へ').click();
  await button(page, '同意して進む').click();
  await passNotifications(page);
  const [account] = (await requests('/users')).filter(({ method }) => method === 'POST');
  expect(account.body).toMatchObject({ uniq_id: 'midori-0001', gender: 0, date_of_birth: '1995-02-14' });

  await startAgain(page);
  await enterCity(page, '佐々木 翔');
  await passNotifications(page);
});
