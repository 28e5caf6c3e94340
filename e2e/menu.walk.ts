import { expect, test } from './fixtures';
import { logOut } from './logOut';

test('a log-out leads to the start, leaves nothing of the account and lets another one in', async ({
  page,
  requests,
  signIn,
}) => {
  await signIn();
  const start = page.getByRole('button', { name: '初めての方はこちら' });
  await expect(page.getByRole('tab', { name: 'ホーム' })).toBeVisible();
  await expect.poll(async () => (await requests('/devise_tokens')).length).toBe(1);
  await page.evaluate(() => localStorage.setItem('cityOS_state', 'left behind'));

  await logOut(page);
  const [withdrawn] = await requests('/devise_tokens/destroy_token');
  expect(withdrawn?.path).toContain('token=browser0');
  const signedOut = { auth: '{"initialized":true,"fromAuthFlow":false}' };
  await expect.poll(() => page.evaluate(() => ({ ...localStorage }))).toEqual(signedOut);
  await page.reload();
  await expect(start).toBeVisible();

  await page.getByRole('button', { name: 'ログイン', exact: true }).click();
  await page.getByRole('textbox').fill('09033334444');
  await page.getByRole('button', { name: '次へ' }).click();
  await page.getByRole('textbox', { name: 'パスワード' }).fill('Hikari12345');
  await page.getByRole('button', { name: 'ログイン', exact: true }).click();
  await page.getByRole('button', { name: '今はやらない' }).click();
  await page
    .getByRole('alertdialog', { name: /^位置情報/ })
    .getByRole('button', { name: '戻る' })
    .click();
  await page.getByRole('button', { name: 'プロフィール' }).click();
  await expect(page.getByText('第一製造課 タブレット')).toBeVisible();
  await expect(page.getByText('山田 太郎')).toBeHidden();
});
