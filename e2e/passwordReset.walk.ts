import { expect, test } from './fixtures';

test('a forgotten password is replaced with a code by SMS, and only the new one signs in', async ({
  page,
  request,
}) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('ログイン');
  await page.getByLabel('電話番号').fill('09012345678');
  await press('次へ');
  await page.getByText('パスワードをお忘れの方はこちら').click();
  await press('SMSで送信');

  const code = page.getByLabel('認証コードを入力');
  await code.fill('9999');
  await press('パスワード再設定へ');
  await expect(page.getByText('認証コードが正しくありません。もう一度ご確認ください。')).toBeVisible();
  await code.fill('1234');
  await press('パスワード再設定へ');

  await page.getByLabel('新しいパスワード', { exact: true }).fill('Sakura2026');
  await page.getByLabel('新しいパスワード（確認）').fill('Sakura2027');
  await press('この内容で変更する');
  await expect(page.getByText('パスワードが一致しません')).toBeVisible();
  await page.getByLabel('新しいパスワード（確認）').fill('Sakura2026');
  await press('この内容で変更する');
  await expect(page.getByRole('alertdialog')).toContainText('パスワードは正常に変更されました');
  await press('OK');

  await expect(page.getByLabel('電話番号')).toHaveValue('09012345678');
  const signIn = async (password: string) => {
    const data = { login: '+819012345678', password };
    return (await (await request.post('/v9/users/sign_in', { data })).json()).status;
  };
  expect(await signIn('Tavro12345')).toBe(0);
  expect(await signIn('Sakura2026')).toBe(1);

  await press('戻る');
  await expect(page.getByRole('button', { name: '初めての方はこちら' })).toBeVisible();
});
