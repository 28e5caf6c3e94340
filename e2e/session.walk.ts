import { button, expect, test } from './fixtures';
import { logOut } from './logOut';

test('a log-in leads past the notifications to the home tab, and lasts', async ({ page, requests }) => {
  await page.getByRole('button', { name: 'ログイン', exact: true }).click();
  await page.getByRole('textbox').fill('09012345678');
  await page.getByRole('button', { name: '次へ' }).click();
  await page.getByRole('textbox', { name: 'パスワード' }).fill('Tavro12345');
  await page.getByRole('button', { name: 'ログイン', exact: true }).click();

  await expect(page.getByText('通知を有効にして、TAVROからの連絡を素早くキャッチ')).toBeVisible();
  await page.getByRole('button', { name: '今はやらない' }).click();
  const home = page.getByRole('tab', { name: 'ホーム' });
  await expect(home).toBeVisible();
  const [question] = await requests('/temp_user_registrations');
  expect(question?.body).toEqual({ mobile_number: '+819012345678', login_user_type: 'exist' });

  await page.reload();
  await expect(home).toBeVisible();
});

test('a push message is shown over whatever is open, and its tap opens the inbox in its place', async ({
  page,
  signIn,
  push,
}) => {
  await signIn({ login: '+819055557777', password: 'Miho12345' });
  const home = page.getByRole('tab', { name: 'ホーム' });
  await button(page, '学校の先生に相談したい').click();
  await expect(page.getByText('だれの相談ですか？')).toBeVisible();

  await push({ type: 'Consultation', message: '医師から回答が届きました。' });
  await page.getByRole('button', { name: '医師から回答が届きました。' }).click();
  await expect(home).toBeHidden();
  await expect(page.getByText('だれの相談ですか？')).toBeHidden();
});

test('an expired session says so once, leads to the log-in and leaves nothing of the account', async ({
  page,
  signIn,
  setState,
}) => {
  await signIn();
  const home = page.getByRole('tab', { name: 'ホーム' });
  await expect(home).toBeVisible();
  await page.evaluate(() => localStorage.setItem('time_sign_in', '2026-01-01'));

  await setState({ expired: true });
  await page.reload();
  const alert = page.getByRole('alertdialog', { name: '認証エラーが発生' });
  await alert.getByRole('button', { name: 'ログイン画面に戻る' }).click();
  await expect(alert).toBeHidden();
  await expect(page.getByRole('button', { name: 'ログイン', exact: true })).toBeVisible();

  const signedOut = { auth: '{"initialized":true,"fromAuthFlow":false}' };
  await expect.poll(() => page.evaluate(() => ({ ...localStorage }))).toEqual(signedOut);
  await page.reload();
  await expect(page.getByRole('button', { name: 'ログイン', exact: true })).toBeVisible();
});

test('a log-out in one tab holds for the others, where something is written or the app still starts', async ({
  page,
  context,
  signIn,
}) => {
  await signIn();
  const other = await context.newPage();
  await other.goto('/');
  await button(other, 'プロフィール').click();
  await button(other, 'お問い合わせ').click();
  await other.getByRole('textbox').first().pressSequentially('頭が痛い');

  const starting = await context.newPage();
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  await starting.route('**/common_start_info.json', async (route) => {
    await answered;
    await route.continue();
  });
  const asked = starting.waitForRequest('**/common_start_info.json');
  await starting.goto('/');
  await asked;

  await logOut(page);
  // A busy browser tells its other tabs late.
  await starting.waitForFunction(() => !localStorage.getItem('auth')?.includes('token'));
  answer();
  for (const tab of [other, starting, page]) await expect(button(tab, '初めての方はこちら')).toBeVisible();
});
