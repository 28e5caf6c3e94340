import type { Page } from '@playwright/test';
import {
  allowAndChoose,
  blockPages,
  choose,
  fillProfile,
  signInWithAddress,
  signUpWithAddress,
} from './businessAddress';
import { button, expect, test } from './fixtures';
import { openSignUp } from './openSignUp';

async function enterCity(page: Page, resident: string) {
  await button(page, '自治体IDでログイン').click();
  await choose(page, resident, () => button(page, 'みどり市').click());
}

/** Begins a sign-up with the identity of somebody who has not agreed yet. */
async function agreeAsResident(page: Page) {
  await page.evaluate(blockPages);
  await button(page, '自治体IDでログイン').click();
  await button(page, 'みどり市').click();
  await allowAndChoose(page, '佐々木 翔');
  await allowAndChoose(page, '同意してTavroに戻る');
}

async function passNotifications(page: Page) {
  await button(page, '今はやらない').click();
  await expect(page.getByRole('tab', { name: 'ホーム' })).toBeVisible();
}

async function startAgain(page: Page) {
  await page.evaluate(() => localStorage.clear());
  await page.goto('/');
}

test('a municipal ID makes an account once, and opens it from then on', async ({ page, requests }) => {
  test.slow();
  await agreeAsResident(page);

  const email = page.getByRole('textbox', { name: 'メールアドレス' });
  await expect(email).toHaveValue('sho.sasaki@example.com');
  await button(page, '次へ').click();
  await expect(page.getByRole('textbox', { name: '姓', exact: true })).toHaveValue('佐々木');
  await button(page, '次へ').click();
  await expect(page.getByText('男性')).toBeVisible();
  await button(page, '次へ').click();
  await button(page, '同意して進む').click();
  await passNotifications(page);
  const [account] = (await requests('/users')).filter(({ method }) => method === 'POST');
  expect(account?.body).toMatchObject({ uniq_id: 'midori-0001', gender: 0, date_of_birth: '1995-02-14' });

  await startAgain(page);
  await enterCity(page, '佐々木 翔');
  await passNotifications(page);
});

test('an abandoned municipal sign-up leaves nothing for the next person', async ({ page }) => {
  await agreeAsResident(page);
  await expect(page.getByRole('textbox', { name: 'メールアドレス' })).toHaveValue('sho.sasaki@example.com');
  await button(page, '戻る').click();

  await openSignUp(page);
  await page.getByRole('textbox', { name: '電話番号' }).fill('09055556666');
  await button(page, 'SMS認証へ').click();
  await expect(page.getByText('+819055556666')).toBeVisible();
  await page.getByRole('textbox', { name: '認証コードを入力' }).click();
  await page.keyboard.type('1234');
  await button(page, 'ユーザー登録へ').click();
  await expect(page.getByRole('textbox', { name: '姓', exact: true })).toHaveValue('');
});

test.describe('a business address', () => {
  test('opens an account through Google, or makes one and goes on to the company', async ({
    page,
    requests,
  }) => {
    test.slow();
    await signInWithAddress(page, 'kenta.sato@hikari.example', '佐藤 健太');
    await passNotifications(page);

    await startAgain(page);
    await signUpWithAddress(page, 'aya.suzuki@hikari.example', '鈴木', '彩');
    await expect.poll(async () => (await requests('/get_label')).length).toBeGreaterThan(0);
  });

  test('opens or makes the account of a partner through Microsoft', async ({ page }) => {
    await signInWithAddress(page, 'alex.morgan@velto.example', 'Alex Morgan');
    const home = page.getByRole('tab', { name: 'ホーム' });
    await expect(home).toBeVisible();

    await startAgain(page);
    await signInWithAddress(page, 'jamie.lee@velto.example', 'Jamie Lee');
    await page.getByRole('textbox', { name: '姓', exact: true }).fill('Lee');
    await page.getByRole('textbox', { name: '名', exact: true }).fill('Jamie');
    await button(page, '次へ').click();
    await fillProfile(page);
    await expect(home).toBeVisible();
  });

  test('that no company has registered is refused, and stays in its field', async ({ page }) => {
    await button(page, 'SSO導入済企業・学校の方').click();
    const email = page.getByRole('textbox', { name: 'メールアドレス' });
    const refusal = page.getByText('入力されたメールドメインはSSO対応されていません。');
    // An empty answer first
    await page.route('**/validate_domain?*', (route) => route.fulfill({ body: '' }), { times: 1 });
    for (const address of ['someone@hikari.example', 'someone@elsewhere.example']) {
      await button(page, '次へ').click();
      await expect(refusal).toBeHidden();
      await email.fill(address);
      await button(page, '次へ').click();
      await expect(refusal).toBeVisible();
      await expect(email).toHaveValue(address);
      await email.clear();
    }
  });
});
