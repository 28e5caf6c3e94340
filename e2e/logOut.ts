import { expect, type Page } from '@playwright/test';

/** Leaves the account as its owner does, from the home tab. */
export async function logOut(page: Page) {
  await page.getByRole('button', { name: 'プロフィール' }).click();
  await page.getByRole('button', { name: 'ログアウト', exact: true }).click();
  const question = page.getByRole('alertdialog', { name: 'ログアウトしますか？' });
  await question.getByRole('button', { name: 'ログアウト' }).click();
  await expect(page.getByRole('button', { name: '初めての方はこちら' })).toBeVisible();
}
