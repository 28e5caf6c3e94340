import { button, expect, test } from './fixtures';

const here = 'latitude=35.6437&longitude=139.6699';

test.use({ geolocation: { latitude: 35.6437, longitude: 139.6699 }, permissions: ['geolocation'] });

test('a clinic and a drugstore are found on the map, by conditions and by name', async ({
  page,
  requests,
  signIn,
}) => {
  await signIn();
  await page.getByRole('tab', { name: '病院・薬局' }).click();
  await button(page, 'お近くの病院・ドラッグストア').click();

  const grip = button(page, '検索結果');
  const last = button(page, '世田谷夜間急病センター');
  await expect(button(page, '三軒茶屋ひなた内科')).toBeVisible();
  await expect(last).toBeHidden();
  await grip.hover();
  await page.mouse.down();
  await page.mouse.move(200, 300, { steps: 5 });
  await page.mouse.up();
  await expect(last).toBeVisible();

  await button(page, '条件で探す').click();
  await button(page, /^診療科/).click();
  await page.getByText('内科', { exact: true }).click();
  await button(page, '選択').click();
  await page.getByRole('switch', { name: 'クリニック' }).click();
  await button(page, '検索する').click();
  await expect(page.getByText('診療科：内科')).toBeVisible();
  await button(page, '世田谷中央病院').click();
  await expect(page.getByText('Googleマップで見る')).toBeVisible();
  await button(page, '戻る').click();

  await page.getByRole('tab', { name: 'ドラッグストア' }).click();
  await button(page, 'キーワード検索').click();
  await page.getByRole('textbox').fill('みどり');
  await button(page, '検索する').click();
  await expect(button(page, 'みどり薬局 三軒茶屋店')).toBeVisible();
  await expect(button(page, 'すみれ薬局')).toBeHidden();
  await grip.click();
  await button(page, /^ドラッグストア /)
    .first()
    .click();
  await expect(button(page, '電話する')).toBeVisible();

  const searches = (await requests('/hospital_list')).map(({ path }) => path.split('?')[1]);
  expect(searches.slice(-2)).toEqual([
    `${here}&hospital_type=`,
    `${here}&hospital_speciality=1&hospital_type=1`,
  ]);
});
