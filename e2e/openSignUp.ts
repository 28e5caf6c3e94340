import type { Page } from '@playwright/test';

/** From the start screen through the introduction to the number of a new account. */
export async function openSignUp(page: Page, entry = '初めての方はこちら') {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press(entry);
  // Faster than the pages turn
  for (let turned = 0; turned < 3; turned++) await press('次へ');
  await press('はじめる');
}
