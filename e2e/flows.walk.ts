import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

const miho = { login: '+819055557777', password: 'Miho12345' };

/** The last one: it stands on the screen in sight. */
const tap = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .last()
    .click();

/** Leaves that many questions without an answer, and pays. */
async function send(page: Page, questions: number) {
  for (let left = questions; left > 0; left--) await tap(page, 'スキップ');
  await tap(page, 'この内容で相談する');
  await tap(page, 'はい');
  await tap(page, /^上記の内容で/);
  await expect(page.getByText('相談が送信されました')).toBeVisible();
  await tap(page, 'OK');
}

test('what a mother writes for her son waits under a consultation of her own, and goes out as his', async ({
  page,
  signIn,
  push,
  requests,
}) => {
  await signIn(miho);
  await tap(page, '相談する');
  await tap(page, '田中 蓮');
  await tap(page, '発熱');
  await page.getByRole('radio', { name: '今日から' }).click();
  await tap(page, 'OK');

  await push({ type: 'Consultation', message: '医師から回答が届きました。' });
  await page.getByRole('button', { name: /^TAVRO/ }).click();
  await tap(page, /^医師から回答が届きました/);
  await tap(page, /岡本 真理子/);
  await tap(page, '医師の詳細をみる');
  await tap(page, /^相談する/);
  await tap(page, '田中 美穂');
  await tap(page, '発熱');
  await send(page, 9);

  await expect(page.getByText('田中 蓮').last()).toBeVisible();
  await send(page, 8);
  await expect(page.getByRole('tab', { name: 'ホーム' })).toBeVisible();

  const consultations = (await requests('/consultations')).filter(({ method }) => method === 'POST');
  const sent = consultations.map(({ path, body }) => {
    const parts = body as { name: string; value: string }[];
    return [path.match(/\d+\/consultations/)?.[0], parts.find(({ name }) => name === 'amount')?.value];
  });
  expect(sent).toEqual([
    ['601/consultations', '500'],
    ['602/consultations', '300'],
  ]);
});
