import { button, expect, test } from './fixtures';

test.use({ geolocation: { latitude: 35.6437, longitude: 139.6699 }, permissions: ['geolocation', 'camera'] });

test('a family joins its city and chooses a family doctor for the son', async ({ page, signIn }) => {
  await signIn({ login: '+819055557777', password: 'Miho12345' });
  await button(page, 'プロフィール').click();
  await button(page, '会員ステータス').click();
  await button(page, '自治体用プランでのご利用').click();
  await button(page, '続ける').click();
  await page.getByRole('textbox', { name: 'ID' }).fill('MIDORI-CITY');
  await button(page, '登録する').click();
  await expect(page.getByRole('alertdialog')).toContainText('登録完了しました。');
  await button(page, '閉じる').click();
  await expect(button(page, /田中 和子/)).toBeDisabled();
  await button(page, /田中 蓮/).click();
  await button(page, 'この内容で登録する').click();
  await button(page, 'OK').click();

  // The list shows him alone, whom the next steps are about.
  await expect(button(page, '田中 美穂')).toBeHidden();
  await button(page, 'かかりつけ医選択 田中 蓮').click();
  await button(page, '三軒茶屋ひなた内科').click();
  await button(page, 'かかりつけ医登録').click();
  await button(page, '登録').click();
  await button(page, '田中 蓮').click();
  await expect(button(page, '三軒茶屋ひなた内科')).toBeVisible();
  await button(page, 'かかりつけ医選択をスキップ').click();
  await button(page, /^オンラインかかりつけ医システム/).click();
  await button(page, '田中 蓮').click();
  await button(page, '三軒茶屋ひなた内科').click();
  await button(page, 'かかりつけ医登録を解除').click();
  await button(page, '登録を解除').click();
  await expect(button(page, 'かかりつけ医登録')).toBeVisible();
});
