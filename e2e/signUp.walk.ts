import { expect, test } from './fixtures';
import { logOut } from './logOut';
import { openSignUp } from './openSignUp';

test('a new user signs up past a used address and a lost network, and can log in again', async ({
  page,
  requests,
}) => {
  test.slow();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  const home = page.getByRole('tab', { name: 'ホーム' });

  await openSignUp(page);
  await page.getByLabel('電話番号').fill('08011112222');
  await press('SMS認証へ');
  await page.getByLabel('認証コードを入力').fill('1234');
  await press('ユーザー登録へ');

  await page.getByLabel('姓').fill('鈴木　');
  await page.getByLabel('名', { exact: true }).fill('一 葉');
  await press('次へ');
  await page.getByRole('button', { name: /^生年月日/ }).click();
  await page.getByRole('textbox', { name: '日付' }).fill('1988-04-05');
  await press('OK');
  await page.getByRole('button', { name: /^性別/ }).click();
  await page.getByText('女性').click();
  await press('選択');
  await press('次へ');

  await page.getByLabel('メールアドレス').fill('taro.yamada@example.com');
  await page.getByLabel('パスワード', { exact: true }).fill('Ichiyo2026');
  await page.getByLabel('パスワード（確認）').fill('Ichiyo2026');
  await press('次へ');
  await expect(page.getByText('こちらのメールアドレスは既に登録されています。')).toBeVisible();
  await page.getByLabel('メールアドレス').fill('ichiyo@example.com');

  await page.route('**/validate_domain_non_sso*', (route) => route.abort(), { times: 1 });
  await press('次へ');
  await expect(page.getByRole('alertdialog')).toContainText('ネットワークエラー');
  await press('OK');
  await press('次へ');

  await expect(page.frameLocator('iframe').getByText('本規約は')).toBeVisible();
  await press('同意して進む');
  await press('今はやらない');
  await expect(home).toBeVisible();
  const [signUp, ...more] = (await requests('/users')).filter(({ method }) => method === 'POST');
  expect(more).toEqual([]);
  expect(signUp?.body).toEqual(
    [
      ['first_name', '一葉'],
      ['last_name', '鈴木'],
      ['gender', '1'],
      ['date_of_birth', '1988-04-05'],
      ['domain_type', ''],
      ['company_type', ''],
      ['is_user_sso', 'true'],
      ['email', 'ichiyo@example.com'],
      ['mobile_number', '+818011112222'],
      ['email', 'ichiyo@example.com'],
      ['password', 'Ichiyo2026'],
      ['password_confirmation', 'Ichiyo2026'],
    ].map(([name, value]) => ({ name, value })),
  );

  // The home explains what it wants the position for.
  await press('戻る');
  await logOut(page);
  await press('ログイン');
  await page.getByLabel('電話番号').fill('08011112222');
  await press('次へ');
  await page.getByLabel('パスワード', { exact: true }).fill('Ichiyo2026');
  await press('ログイン');
  await press('今はやらない');
  await expect(home).toBeVisible();
});

test('the introduction stays on its last page when a tablet is turned', async ({ page }) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.setViewportSize({ width: 800, height: 1280 });
  await press('初めての方はこちら');
  for (let turned = 0; turned < 3; turned++) await press('次へ');
  await expect(page.getByText('医療機関・ドラッグストアの情報も')).toBeInViewport({ ratio: 1 });
  await page.setViewportSize({ width: 1280, height: 800 });
  await press('はじめる');
  await expect(page.getByLabel('電話番号')).toBeVisible();
});

test.describe('in Arabic', () => {
  test.use({ locale: 'ar-AE' });
  test('the introduction leads on to the number', async ({ page }) => {
    await openSignUp(page, 'Sign up');
    await expect(page.getByRole('button', { name: /^\+81/ })).toBeVisible();
  });
});
