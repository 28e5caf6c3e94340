import type { Route } from '@playwright/test';
import { button, expect, test } from './fixtures';

test('a doctor is found by specialty, looked at and asked for by name', async ({
  page,
  signIn,
  requests,
}) => {
  await signIn();
  await page.getByRole('tab', { name: 'お医者さん' }).click();
  await button(page, /医師検索|医師を探す|検索/)
    .first()
    .click();
  await page.getByRole('button', { name: /^診療科/ }).click();
  await page.getByText('内科', { exact: true }).click();
  await button(page, '選択').click();
  await button(page, '検索する').click();

  // The server has taken it, though its answer gets lost.
  const heart = page.getByRole('switch', { name: 'お気に入り 岡本 真理子' });
  await expect(heart).toBeChecked();
  const loseAnswer = async (route: Route) => {
    await route.fetch();
    await route.abort();
  };
  await page.route('**/add_to_favorite', loseAnswer, { times: 1 });
  await heart.click();
  await button(page, 'OK').click();
  await expect(heart).not.toBeChecked();
  await button(page, /^岡本 真理子/).click();
  const searches = (await requests('/doctors')).map(({ path }) => path);
  expect(searches.at(-1)).toContain('page=1&speciality_ids%5B%5D=1');

  await page.getByRole('tab', { name: '口コミ' }).click();
  await expect(page.getByText('受診の目安が分かりやすかったです。')).toBeVisible();
  await button(page, /個人相談料：500pt$/).click();
  await expect(page.getByRole('heading', { name: 'ユーザー選択' })).toBeVisible();
});
