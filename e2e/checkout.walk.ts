import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

const symptoms = '昨夜から熱があります';

/** From the home tab to the checkout, with the symptoms told in the user's own words. */
async function askADoctor(page: Page) {
  await button(page, '相談する').click();
  await expect(page.getByText('ユーザー選択')).toBeVisible();
  await page.getByText('山田 太郎').last().click();
  await expect(page.getByText('相談内容を選択')).toBeVisible();
  await button(page, '症状を自由に書いて相談する').click();
  await answer(page);
  await button(page, 'この内容で相談する').click();
  await expect(page.getByText('医師の条件設定')).toBeVisible();
}

async function answer(page: Page) {
  await page.getByRole('textbox').fill(symptoms);
  await button(page, 'OK').click();
  await button(page, 'スキップ').click();
  await page.getByText('おすすめの市販薬').click();
  await button(page, 'OK').click();
}

const bill = (page: Page, label: string) => page.getByText(label, { exact: true }).locator('xpath=..');

test('a consultation is sent and paid, and bought points pay for the next one', async ({
  page,
  request,
  signIn,
}) => {
  await signIn();
  await askADoctor(page);
  await expect(bill(page, '保有ポイント')).toHaveText('保有ポイント500pt');
  await expect(bill(page, '相談料')).toHaveText('相談料-300pt');
  await expect(bill(page, 'ポイント残高')).toHaveText('ポイント残高200pt');
  await button(page, /^上記の内容で医師に相談する/).click();

  const sent = page.getByRole('alertdialog', { name: '相談が送信されました' });
  await sent.getByRole('button').click();
  await expect(page.getByRole('tab', { name: 'ホーム' })).toBeVisible();
  const { token } = await page.evaluate(() => JSON.parse(localStorage.getItem('auth')!));
  const list = await request.get('/v9/consultations?page=1', { headers: { 'X-USER-TOKEN': token } });
  const [{ consultations_question_answers: answers }] = (await list.json()).results;
  expect(answers.map(({ answer_text }: { answer_text: string }) => answer_text)).toEqual([
    symptoms,
    '回答なし',
    '',
  ]);

  await page.reload();
  await askADoctor(page);
  await expect(bill(page, '保有ポイント')).toHaveText('保有ポイント200pt');
  await expect(bill(page, 'ポイント残高')).toHaveText('ポイント残高-100pt');
  await button(page, 'ポイントを購入する').click();
  await page.getByText('100ポイント追加', { exact: true }).click();
  await button(page, '購入する').click();
  await page
    .getByRole('alertdialog')
    .filter({ hasText: 'ポイント購入が完了しました' })
    .getByRole('button')
    .click();
  await expect(bill(page, 'ポイント残高')).toHaveText('ポイント残高0pt');
  await button(page, /^上記の内容で医師に相談する/).click();
  await expect(sent).toBeVisible();
});

test('a refused and a failed consultation lose nothing and are sent again as they were', async ({
  page,
  signIn,
  fail,
  requests,
}) => {
  const post = { path: '/consultations', method: 'POST' };
  const send = button(page, /^上記の内容で医師に相談する/);
  const alert = page.getByRole('alertdialog');
  await signIn();
  await askADoctor(page);

  await fail({ ...post, times: 1, status: 200, body: { status: 0, message: '受付を停止しています。' } });
  await send.dblclick();
  await expect(alert).toHaveAccessibleName('受付を停止しています。');
  await alert.getByRole('button').click();
  await fail({ ...post, times: 1, status: 503, body: { message: 'ただいま混み合っています。' } });
  await send.click();
  await expect(alert).toContainText('ただいま混み合っています。');
  await alert.getByRole('button').click();

  await button(page, '戻る').click();
  await expect(page.getByText(symptoms)).toBeVisible();
  await button(page, 'この内容で相談する').click();
  let letThrough = () => {};
  await page.route('**/consultations', async (route) => {
    await new Promise<void>((resolve) => (letThrough = resolve));
    await route.continue();
  });
  const posted = page.waitForRequest((sent) => sent.method() === 'POST' && /consultations$/.test(sent.url()));
  await send.click();
  await posted;
  // Whoever is back at their answers meanwhile must not find them there as if unsent.
  await page.goBack();
  await expect(page.getByText(symptoms)).toBeVisible();
  // The first way out waits for the outcome.
  await page.goBack();
  await page.goBack();
  await expect(alert).toContainText('まだ送信中です');
  await alert.getByRole('button', { name: '待つ' }).click();
  letThrough();
  await alert.getByRole('button').click();
  await expect(page.getByRole('tab', { name: 'ホーム' })).toBeVisible();

  const bodies = (await requests('/consultations')).filter(({ method }) => method === 'POST');
  expect(bodies).toHaveLength(3);
  for (const { body } of bodies) expect(body).toEqual(bodies[0]?.body);
});

test('a network that comes and goes loses nothing on the way to a doctor', async ({
  page,
  context,
  signIn,
}) => {
  const withoutNetwork = async (name: string | RegExp) => {
    await expect(button(page, name)).toBeVisible();
    await context.setOffline(true);
    await button(page, name).click();
    await expect(page.getByRole('alert')).toContainText('通信環境をご確認');
    await context.setOffline(false);
  };
  const again = button(page, '再読み込み');
  await signIn();
  await button(page, '相談する').click();
  await withoutNetwork('山田 太郎');
  await again.click();
  await button(page, '症状を自由に書いて相談する').click();
  await answer(page);
  await withoutNetwork('この内容で相談する');
  await again.click();
  await expect(bill(page, 'ポイント残高')).toHaveText('ポイント残高200pt');
  await withoutNetwork(/^上記の内容で医師に相談する/);
  await button(page, /^上記の内容で医師に相談する/).click();
  await expect(page.getByRole('alertdialog')).toContainText('相談が送信されました');
});
