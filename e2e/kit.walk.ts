import { readFileSync } from 'node:fs';
import path from 'node:path';
import { expect, test } from './fixtures';
import { violations } from './violations';

// The gallery's own list can't be loaded here, as it holds the components.
const list = readFileSync(path.join(__dirname, '../ui/gallery/groups.ts'), 'utf8');
for (const [, name] of list.matchAll(/from '\.\/(\w+)'/g)) {
  test(`the kit's page of ${name} is fit for screen readers`, async ({ page }) => {
    await page.goto(`/kit/${name}`);
    await expect(page.getByRole('main'), 'npm run build:kit comes first').toBeVisible();
    expect(await violations(page)).toEqual([]);
  });
}

test('readings are asked for once and kept on the device', async ({ page, requests }) => {
  const reading = page.getByRole('img', { name: '今日の体温を入力してください。' });
  await page.goto('/kit');
  await page.getByRole('button', { name: 'Texts' }).click();
  await expect(reading).toContainText('たいおん');
  await page.reload();
  await expect(reading).toContainText('たいおん');
  expect((await requests()).filter(({ path }) => path.includes('Furigana'))).toHaveLength(1);
});

test('an alert takes four buttons, and two at once come one after the other', async ({ page }) => {
  await page.goto('/kit/Alerts');
  const alert = page.getByRole('alertdialog');
  await page.getByRole('button', { name: '四つのボタン' }).click();
  await expect(alert.getByRole('button')).toHaveCount(4);
  await alert.getByRole('button', { name: '写真を選ぶ' }).click();
  await expect(page.getByText('写真を選ぶ')).toBeVisible();

  await page.getByRole('button', { name: '続けて二つ' }).click();
  for (const title of ['一つ目のお知らせ', '二つ目のお知らせ']) {
    await expect(alert).toHaveAccessibleName(title);
    await alert.getByRole('button').click();
  }
  await expect(alert).toBeHidden();
});

test.describe('in Arabic', () => {
  test.use({ locale: 'ar-AE' });
  test('what stands at the start of a field is at its right', async ({ page }) => {
    await page.goto('/kit/Fields');
    const middle = page.viewportSize()!.width / 2;
    const box = await page.getByRole('button', { name: /^\+81/ }).boundingBox();
    expect(box?.x).toBeGreaterThan(middle);
  });
});
