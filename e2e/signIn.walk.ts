import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';
import { openSignUp } from './openSignUp';

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const alert = (page: Page, text: string) => page.getByRole('alertdialog').filter({ hasText: text });

async function typeCode(page: Page, code: string) {
  await page.getByRole('textbox', { name: '認証コードを入力' }).click();
  await page.keyboard.type(code);
}

test('the log-in says what is wrong and keeps what was typed', async ({ page, fail }) => {
  await button(page, 'ログイン').click();
  // It may be a company's ID: only the server knows.
  await field(page, '電話番号').fill('10012345678');
  await button(page, '次へ').click();
  await alert(page, 'ログイン失敗').getByRole('button').click();
  await expect(field(page, '電話番号')).toHaveValue('10012345678');

  await field(page, '電話番号').fill('09012345678');
  await button(page, '次へ').click();
  await field(page, 'パスワード').fill('Tavro99999');
  await button(page, 'ログイン').click();
  await expect(page.getByText('電話番号またはパスワードが間違っています')).toBeVisible();
  await expect(field(page, 'パスワード')).toHaveValue('Tavro99999');

  // An empty page says nothing of the password.
  await page.route('**/users/sign_in', (route) => route.fulfill({ body: '' }), { times: 1 });
  await button(page, 'ログイン').click();
  await alert(page, '大変繋がりづらくなっております').getByRole('button').click();
  await expect(page.getByText('電話番号またはパスワードが間違っています')).toBeHidden();
  await fail({ path: '/users/sign_in', times: 3, status: 503 });
  await button(page, 'ログイン').click();
  await alert(page, '大変繋がりづらくなっております').getByRole('button').click();
  await page.context().setOffline(true);
  await button(page, 'ログイン').click();
  await alert(page, 'ネットワークエラー').getByRole('button').click();
  await expect(field(page, 'パスワード')).toHaveValue('Tavro99999');
  await expect(button(page, 'ログイン')).toBeEnabled();
});

test('a log-in that is answered after its user has gone back signs nobody in', async ({ page }) => {
  await button(page, 'ログイン').click();
  await field(page, '電話番号').fill('09012345678');
  await button(page, '次へ').click();
  await field(page, 'パスワード').fill('Tavro12345');
  let answer = () => {};
  await page.route('**/users/sign_in', async (route) => {
    await new Promise<void>((resolve) => (answer = resolve));
    await route.continue();
  });
  const reply = page.waitForResponse('**/users/sign_in');
  await button(page, 'ログイン').click();
  await button(page, '戻る').click();
  await field(page, '電話番号').fill('09033334444');
  answer();
  await reply;
  await page.waitForTimeout(500);
  await expect(field(page, '電話番号')).toHaveValue('09033334444');
});

test('a new number is proved by the code, which can be sent again', async ({ page, requests }) => {
  await openSignUp(page);
  await field(page, '電話番号').fill('09012345678');
  await button(page, 'SMS認証へ').click();
  await alert(page, '既にアカウント作成に使われています').getByRole('button').click();

  await field(page, '電話番号').fill('09055556666');
  await button(page, 'SMS認証へ').click();
  await expect(page.getByText('+819055556666')).toBeVisible();

  await typeCode(page, '999');
  await button(page, 'ユーザー登録へ').click();
  await expect(page.getByText('4桁の認証コードを入力してください')).toBeVisible();
  await typeCode(page, '9');
  await button(page, 'ユーザー登録へ').click();
  await expect(page.getByText('認証コードが正しくありません')).toBeVisible();
  await expect(page.getByRole('textbox', { name: '認証コードを入力' })).toHaveValue('9999');

  await button(page, '認証コードを再送信する').dblclick();
  await alert(page, '認証コードを送信しました').getByRole('button').click();
  expect(await requests('/resend_otp')).toHaveLength(1);
  await expect(page.getByRole('textbox', { name: '認証コードを入力' })).toHaveValue('');
  await typeCode(page, '1234');
  await button(page, 'ユーザー登録へ').click();
  await expect(button(page, 'ユーザー登録へ')).toBeHidden();
  expect((await requests('/verify_otp')).map(({ body }) => body)).toEqual([
    { mobile_number: '+819055556666', otp: '9999', app_language_id: 'ja' },
    { mobile_number: '+819055556666', otp: '1234', app_language_id: 'ja' },
  ]);
});

test('a country that is picked after the number changes what is sent', async ({ page, requests }) => {
  await button(page, 'ログイン').click();
  await field(page, '電話番号').fill('09012345678');
  await page.getByRole('button', { name: /^\+81/ }).click();
  await button(page, 'Search').click();
  await field(page, 'Search').fill('ベトナム');
  await page.getByRole('button', { name: 'ベトナム' }).click();
  await button(page, '次へ').click();
  await expect(alert(page, 'ログイン失敗')).toBeVisible();
  const [question] = await requests('/temp_user_registrations');
  expect(question?.body).toMatchObject({ mobile_number: '+849012345678' });
});

test('a reply that comes after the user has gone back opens nothing', async ({ page }) => {
  let answer = () => {};
  const asked = new Promise<void>((resolve) => {
    void page.route('**/temp_user_registrations', async (route) => {
      const response = await route.fetch();
      answer = () => void route.fulfill({ response });
      resolve();
    });
  });
  await button(page, 'ログイン').click();
  await field(page, '電話番号').fill('09012345678');
  await button(page, '次へ').click();
  await asked;
  await button(page, '戻る').click();
  await expect(field(page, '電話番号')).toBeHidden();
  const replied = page.waitForResponse('**/temp_user_registrations');
  answer();
  await replied;
  await page.waitForTimeout(500);
  await expect(button(page, '初めての方はこちら')).toBeVisible();
  await expect(field(page, 'パスワード')).toBeHidden();
});

test.describe('on a phone', () => {
  test.use({ deviceScaleFactor: 3 });

  test('pictures are as fine as the display', async ({ page }) => {
    const picture = page.waitForResponse(/login-user.*@3x\.png$/);
    await button(page, 'ログイン').click();
    expect((await picture).ok()).toBe(true);
  });
});
