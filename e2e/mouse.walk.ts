import { button, expect, test } from './fixtures';

test.use({ viewport: { width: 1366, height: 768 }, hasTouch: false });

test('at a desk the wheel scrolls the page from beside it, too, and picks every temperature', async ({
  page,
  signIn,
}) => {
  await signIn();
  const hospitals = page.getByText('お近くの病院をチェック', { exact: true }).last();
  await expect(hospitals).toBeAttached();
  await page.mouse.move(100, 400);
  await page.mouse.wheel(0, 3000);
  await expect(hospitals).toBeInViewport();

  await page.mouse.wheel(0, -3000);
  await button(page, /^体温チェック/).click();
  await button(page, '山田 太郎').click();
  await button(page, /^体温/).click();
  const numbers = page.getByRole('slider');
  await numbers.hover();
  for (let notch = 0; notch < 5; notch++) await page.mouse.wheel(0, 100);
  await expect(numbers).toHaveAttribute('aria-valuetext', '36.5°C');
});

test('the terms are scrolled from beside them, and closed by Escape after a click in their text', async ({
  page,
}) => {
  await page.getByText('利用規約', { exact: true }).click();
  const terms = page.frameLocator('iframe');
  await expect(terms.getByRole('heading', { name: '利用規約' })).toBeInViewport();
  await page.mouse.move(100, 400);
  await page.mouse.wheel(0, 500);
  await expect(terms.getByRole('heading', { name: '利用規約' })).not.toBeInViewport();
  await terms.getByRole('paragraph').last().click();
  await page.keyboard.press('Escape');
  await expect(page.locator('iframe')).toBeHidden();
});

test('a notice is put aside with a mouse that moves slowly', async ({ page, signIn }) => {
  await signIn();
  await button(page, /^お知らせ/).click();
  const { x, y } = (await button(page, /^保護者会のお知らせ/).boundingBox())!;
  await page.mouse.move(x + 300, y + 20);
  await page.mouse.down();
  for (let way = 0; way < 100; way += 2) await page.mouse.move(x + 300 - way, y + 20);
  await page.mouse.up();
  await button(page, 'ゴミ箱 保護者会のお知らせ').click();
  await expect(page.getByText('1 - 20 | 44')).toBeVisible();
});

test('a page is printed to its end', async ({ page, signIn }) => {
  await signIn();
  await button(page, /^お知らせ/).click();
  // A list draws its rows a few at a time.
  await expect(button(page, /\d{4}\/\d\d\/\d\d/)).toHaveCount(20);
  const sheets = (await page.pdf({ format: 'A4' })).toString('latin1').match(/\/Type \/Page\b/g);
  expect(sheets).toHaveLength(2);
});
