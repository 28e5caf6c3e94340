import type { Page } from '@playwright/test';
import { expect } from './fixtures';

/** From the start screen through the introduction to the number of a new account. */
export async function openSignUp(page: Page) {
  await page.getByRole('button', { name: '初めての方はこちら' }).click();
  const number = page.getByRole('textbox', { name: '電話番号' });
  // A page that is still turning takes no further tap.
  await expect(async () => {
    if (await number.isHidden()) await page.getByRole('button', { name: /^(次へ|はじめる)$/ }).click();
    await expect(number).toBeVisible({ timeout: 500 });
  }).toPass();
}
