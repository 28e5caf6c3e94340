import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';
import { violations } from './violations';

test.use({ geolocation: { latitude: 35.6437, longitude: 139.6699 }, permissions: ['geolocation'] });

const miho = { login: '+819055557777', password: 'Miho12345' };
const kenichi = { login: '+819066665555', password: 'Aozora12345' };

/** The names of the home's cards, from the top; hospitals and other small buttons left out. */
const cards = (page: Page, titles: string[]) =>
  page.getByRole('button', { name: new RegExp(`^(${titles.join('|')})`) }).evaluateAll((found, known) => {
    const name = (card: Element) => card.getAttribute('aria-label') ?? card.textContent ?? '';
    return found.map((card) => known.find((title) => name(card).startsWith(title)));
  }, titles);

test('the home offers what the family can do, by its organisations and the time of day', async ({
  page,
  signIn,
}) => {
  const everybody = [
    '体温チェック',
    'さらに詳しく',
    'デジタルワクチン手帳',
    '新型コロナ検査',
    'タヴロの健康パスポート',
    '企業ストレスチェック',
    'お近くの病院をチェック',
  ];
  await signIn();
  await expect.poll(() => cards(page, everybody)).toEqual(everybody);

  const contact = page.getByRole('button', { name: /^学校への連絡 \/ 健康観察/ });
  await page.clock.setFixedTime(new Date('2026-06-01T10:00:00+09:00'));
  await signIn(miho);
  await expect(contact).toBeDisabled();
  await expect(contact).toHaveAccessibleName(/只今の時間、入力時間外です。/);
  await page.clock.setFixedTime(new Date('2026-06-01T07:00:00+09:00'));
  await page.reload();
  await contact.click();
  await expect(page.getByText('田中 蓮')).toBeVisible();

  const atHome = ['自宅療養者向け健康観察', '自宅療養者用医療相談', '体温チェック'];
  await signIn(kenichi);
  await expect.poll(() => cards(page, atHome)).toEqual(atHome);
});

test('the page for a house call takes the place of the app where none may open beside it', async ({
  page,
  signIn,
}) => {
  await page.addInitScript(() => (window.open = () => null));
  await signIn(miho);
  await button(page, /^往診サービス/).click();
  await button(page, '往診を依頼する').click();
  await button(page, '開く').click();
  await expect(page).toHaveURL(/house-call$/);
});

test("a family joins its city's service, whose coupons the home then offers", async ({
  page,
  signIn,
  requests,
  fail,
  push,
}) => {
  await signIn(miho);
  const banner = page.getByRole('button', { name: /^ネルカ市休日夜間デジタル急患センター/ });
  const question = page.getByRole('alertdialog', { name: 'ネルカ市スーパーシティ登録' });
  await banner.click();
  await question.getByRole('button', { name: 'やめる' }).click();
  expect(await requests('/super_cities')).toEqual([]);

  const body = { status: 0, message: '受付を停止しています。' };
  await fail({ path: '/subscribe_for_user', times: 1, status: 200, body });
  await banner.click();
  await question.getByRole('button', { name: 'はい' }).click();
  await page.getByRole('alertdialog', { name: body.message }).getByRole('button').click();

  await banner.click();
  await question.getByRole('button', { name: 'はい' }).click();
  // A page that is loaded anew while a screen opens would lose the browser's way back.
  await expect(button(page, /^田中 蓮/)).toBeVisible();
  await page.goto('/');
  await button(page, 'クーポンを確認する').click();
  await button(page, /^田中 美穂/).click();

  // A used one is not offered again, also after the system's way back.
  await button(page, /500円割引/).click();
  await push({ type: 'Coupon_Used', coupon_id: '31' });
  await expect(page.getByText('クーポンを使用しました。')).toBeVisible();
  await page.goBack();
  await expect(button(page, /^使用済.*500円割引/)).toBeVisible();
});

test('the forecast tells of the place where the user is, and where its figures come from', async ({
  page,
  signIn,
  requests,
}) => {
  await signIn();
  await button(page, 'さらに詳しく').click();
  await expect(page.getByText('世田谷区内の学校発熱者（37.5°C以上）の割合')).toBeVisible();
  await expect(page.frameLocator('iframe').locator('canvas')).toBeVisible();
  const asked = (await requests()).map(({ path }) => path.replace('//', '/'));
  expect(asked).toContain('/v9/health_forcasts/13?location=Tokyo&number_of_days=14');
  expect(asked).toContain('/v9/health_forcasts?location=Tokyo&number_of_days=14');

  await button(page, 'データの集計方法').click();
  await expect(page.getByText('データの収集方法について')).toBeVisible();
  await button(page, '閉じる').click();
  await expect(page.getByText('データの収集方法について')).toBeHidden();
});

test('the home and its tabs are fit for a keyboard and a screen reader', async ({ page, signIn }) => {
  await signIn();
  for (const name of ['ホーム', 'お医者さん', '病院', 'カルテ']) {
    await page.getByRole('tab', { name }).click();
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    expect(await violations(page), name).toEqual([]);
  }
});
