import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

const alertOf = (page: Page) => page.getByRole('alertdialog');
const password = 'Tavro12345';

async function openMenu(page: Page, item: string) {
  await button(page, 'プロフィール').click();
  await button(page, item).click();
}

test('a new number is proved by its code, and a new address is kept', async ({ page, requests, signIn }) => {
  test.slow();
  await signIn();
  await openMenu(page, '設定');
  await button(page, '電話番号を変更する').click();
  await page.getByLabel('新しい電話番号').fill('09055556666');
  await page.getByLabel('パスワード', { exact: true }).fill('Tavro54321');
  await button(page, '認証コードを送信する').click();
  await expect(alertOf(page)).toContainText('パスワードが間違っています。');
  await button(page, 'OK').click();
  await expect(page.getByLabel('新しい電話番号')).toHaveValue('09055556666');
  await page.getByLabel('パスワード', { exact: true }).fill(password);
  await button(page, '認証コードを送信する').click();

  const typeCode = async (code: string) => {
    await page.getByRole('textbox', { name: '認証コードを入力' }).fill(code);
    await button(page, 'ユーザー登録へ').click();
  };
  await typeCode('1111');
  await expect(page.getByText('OTPは無効です。')).toBeVisible();
  await button(page, '認証コードを再送信する').click();
  await expect(alertOf(page)).toContainText('暗証コードは、正常に送信されました');
  await button(page, 'OK').click();
  // Neither yes nor no
  await page.route('**/verify_otp_change_mobile', (route) => route.fulfill({ json: {} }), { times: 1 });
  await typeCode('1234');
  await expect(alertOf(page)).toContainText('送信の結果を確認できません');
  await button(page, 'OK').click();
  await typeCode('1234');
  await expect(alertOf(page)).toContainText('電話番号を変更しました。');
  await button(page, 'OK').click();
  const [, sent] = await requests('/change_mobile_requests');
  expect(sent?.body).toMatchObject({ new_mobile_number: '+819055556666' });

  await button(page, 'メールアドレスを更新する').click();
  await page.getByLabel('メールアドレス*').fill('taro');
  await page.getByLabel('パスワード', { exact: true }).fill(password);
  await button(page, 'この内容で変更する').click();
  await expect(page.getByText('誤ったメールアドレスが入力されています。')).toBeVisible();
  await page.getByLabel('メールアドレス*').fill('taro@new.example ');
  await button(page, 'この内容で変更する').click();
  await button(page, 'OK').click();
  await button(page, 'メールアドレスを更新する').click();
  await expect(page.getByText('taro@new.example', { exact: true })).toBeVisible();
  // The settings are where both changes began: the menu lies below them.
  await page.goBack();
  await page.goBack();
  await expect(button(page, 'ログアウト')).toBeVisible();
});

test('an account is given up, with the reason, and nothing of it stays', async ({
  page,
  requests,
  signIn,
}) => {
  await signIn();
  await openMenu(page, '退会する');
  await button(page, 'OK').click();
  await button(page, '退会').click();
  await expect(page.getByText('山田太郎様')).toBeVisible();
  const reason = page.getByRole('button', { name: /^アカウントを削除する理由/ });
  await reason.click();
  const choice = page.getByRole('radio').first();
  const title = (await choice.textContent())!;
  await choice.click();
  await button(page, '選択').click();
  await page.getByLabel('パスワード', { exact: true }).fill('Tavro54321');
  await button(page, 'この内容で退会する').click();
  await expect(alertOf(page)).toContainText('パスワードが間違っています。');
  await button(page, 'OK').click();
  await expect(reason).toContainText(title);
  await page.getByLabel('パスワード', { exact: true }).fill(password);
  await button(page, 'この内容で退会する').click();
  await expect(alertOf(page)).toContainText('退会しました。');
  await button(page, 'OK').click();
  await expect(alertOf(page)).toBeHidden();
  await expect(button(page, '初めての方はこちら')).toBeVisible();

  const [, sent] = await requests('/users/101');
  expect(sent?.body).toEqual({ current_password: password, reason_commnet: title });
  expect(await page.evaluate(() => Object.entries(localStorage))).toEqual([
    ['auth', expect.not.stringContaining('token')],
  ]);
});

test('an account joins a company, waits for it, and leaves it', async ({ page, signIn, setState }) => {
  test.slow();
  await signIn();
  await openMenu(page, '会員ステータス');
  await button(page, '会社プランでのご利用').click();
  await button(page, 'コード（企業ID）での登録').click();
  await page.getByRole('textbox', { name: '企業コード' }).fill('HIKARI01');
  await button(page, '次へ').click();
  await button(page, '次へ').last().click();
  await page.getByRole('radio', { name: '総務部' }).click();
  await button(page, '所属を確定する').click();
  await button(page, 'OK').click();
  await button(page, '保留中').click();
  await expect(alertOf(page)).toContainText('会社登録を申請しました。');
  await button(page, 'OK').click();

  await setState({ membership: 2 });
  await page.reload();
  await openMenu(page, '会員ステータス');
  await button(page, '所属名 総務部').click();
  await expect(page.getByRole('radio', { name: '総務部' })).toBeVisible();
  await page.goBack();
  await button(page, '登録解除').click();
  await button(page, '登録解除').last().click();
  await expect(button(page, '会社プランでのご利用')).toBeVisible();
  await page.reload();
  await openMenu(page, '会員ステータス');
  await expect(button(page, '会社プランでのご利用')).toBeVisible();
});

test('an account joins the service of a city and leaves it again', async ({ page, fail, signIn }) => {
  await signIn();
  await openMenu(page, '会員ステータス');
  const join = button(page, '自治体用プランでのご利用');
  await join.click();
  await button(page, '続ける').click();
  await page.getByRole('textbox', { name: 'ID', exact: true }).fill('MIDORI-CITY');
  await button(page, '登録する').click();
  await button(page, '閉じる').last().click();
  await page.goto('/');
  await openMenu(page, '会員ステータス');
  await expect(join).toBeDisabled();
  const leave = async () => {
    await button(page, '自治体用プラン登録解除').click();
    await button(page, '登録を解除').click();
  };
  await fail({
    path: '/unsubscribe_for_user',
    status: 200,
    times: 1,
    body: { status: 0, message: '解除できません。' },
  });
  await leave();
  await expect(alertOf(page)).toContainText('解除できません。');
  await button(page, 'OK').click();
  await expect(join).toBeDisabled();
  await leave();
  await expect(join).toBeEnabled();
});
