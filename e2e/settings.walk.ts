import type { Page } from '@playwright/test';
import { allowAndChoose, blockPages } from './businessAddress';
import { button, expect, test } from './fixtures';

async function openSettings(page: Page) {
  await button(page, 'プロフィール').click();
  await button(page, '設定').click();
}

test('a municipal ID is linked to the account from its settings, and is shown as linked', async ({
  page,
  signIn,
}) => {
  await page.addInitScript(blockPages);
  await signIn();
  const openCities = async () => {
    await openSettings(page);
    await button(page, 'アカウント連携').click();
    await page.getByRole('button', { name: '自治体' }).click();
  };
  await openCities();
  const city = page.getByRole('button', { name: 'みどり市' });
  await expect(city).toContainText('未連携');
  await city.click();
  await allowAndChoose(page, '山田 太郎');
  await allowAndChoose(page, '同意してTavroに戻る');
  await expect(page.getByRole('alertdialog')).toBeVisible();
  await button(page, 'OK').click();

  await openCities();
  await expect(city).toContainText('連携済');
});

test('a changed password opens the account from then on, and a wrong one changes nothing', async ({
  page,
  request,
  signIn,
}) => {
  await signIn();
  await openSettings(page);
  await button(page, 'パスワードを変更する').click();
  const current = page.getByLabel('パスワード', { exact: true });
  const change = button(page, 'この内容で変更する');
  await current.fill('Tavro54321');
  const replacement = page.getByLabel('新しいパスワード', { exact: true });
  await replacement.fill('Sakura2026'.repeat(5));
  await expect(change).toBeDisabled();
  await replacement.fill('Sakura2026');
  await page.getByLabel('新しいパスワード（確認）').fill('Sakura2026');
  await change.click();
  await expect(page.getByRole('alertdialog')).toContainText('現在のパスワードが間違っています。');
  await button(page, 'OK').click();

  await expect(page.getByLabel('新しいパスワード（確認）')).toHaveValue('Sakura2026');
  await expect(current).toHaveValue('Tavro54321');
  await current.fill('Tavro12345');
  await change.click();
  await expect(page.getByRole('alertdialog')).toContainText('パスワードを変更しました。');
  await button(page, 'OK').click();
  await expect(button(page, 'アカウント連携')).toBeVisible();

  const answer = async (password: string) => {
    const data = { login: '+819012345678', password };
    return (await (await request.post('/v9/users/sign_in', { data })).json()).status;
  };
  expect(await answer('Tavro12345')).toBe(0);
  expect(await answer('Sakura2026')).toBe(1);
  await page.reload();
  await button(page, 'プロフィール').click();
  await expect(page.getByText('山田 太郎')).toBeVisible();
});
