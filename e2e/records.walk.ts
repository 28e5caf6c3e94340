import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

const miho = { login: '+819055557777', password: 'Miho12345' };

async function openHistory(page: Page) {
  await page.getByRole('tab', { name: 'カルテ' }).click();
  await page.getByRole('button', { name: /^相談履歴/ }).click();
}

const dialog = (page: Page, name: string) => page.getByRole('alertdialog', { name });
const cards = (page: Page) => page.getByRole('button', { name: /\d{4}\/\d\d\/\d\d \d\d:\d\d/ });

test('a consultation that waits is looked at and cancelled, and its points come back', async ({
  page,
  signIn,
  requests,
}) => {
  await signIn();
  const ask = async () => {
    await button(page, '相談する').click();
    await button(page, '山田 太郎').click();
    await button(page, '症状を自由に書いて相談する').click();
    await page.getByRole('textbox').fill('昨夜から熱があります');
    await button(page, 'OK').click();
    await button(page, 'スキップ').click();
    await button(page, 'スキップ').click();
    await button(page, 'この内容で相談する').click();
  };
  await ask();
  await button(page, /^上記の内容で医師に相談する/).click();
  await dialog(page, '相談が送信されました').getByRole('button').click();

  await openHistory(page);
  await page.getByRole('button', { name: /回答待ち$/ }).click();
  await cards(page).click();
  await expect(page.getByText('昨夜から熱があります')).toBeVisible();
  await expect(button(page, 'この内容で相談する')).toHaveCount(0);
  await button(page, '戻る').click();

  await button(page, '相談のキャンセル').click();
  await button(page, 'いいえ').click();
  expect(await requests('/cancel_consultation')).toEqual([]);
  await button(page, '相談のキャンセル').click();
  await button(page, 'はい').click();
  await expect(dialog(page, 'TAVRO')).toContainText('相談をキャンセルしました。');
  await button(page, 'はい').click();
  await expect(page.getByRole('button', { name: /相談キャンセル$/ })).toBeVisible();

  await button(page, '戻る').click();
  await ask();
  await expect(page.getByText('保有ポイント', { exact: true }).locator('xpath=..')).toHaveText(
    '保有ポイント500pt',
  );
});

test("a doctor's answer is read, and the same question goes to another doctor", async ({
  page,
  signIn,
  requests,
  setState,
}) => {
  await signIn(miho);
  await openHistory(page);
  await page.getByRole('button', { name: /医師からの回答があります$/ }).click();
  await expect(page.getByRole('link', { name: 'https://hada.example/care' })).toBeVisible();
  await page.getByRole('button', { name: /^アレルギー用かゆみ止めクリーム/ }).click();
  await expect(page.getByRole('alertdialog').getByRole('button')).toHaveCount(4);
  await button(page, '閉じる').click();

  await button(page, '他の医師に相談する').click();
  await expect(page.getByText('2〜3日前から')).toBeVisible();
  await button(page, 'この内容で相談する').click();
  await button(page, /^上記の内容で医師に相談する/).click();
  await dialog(page, '相談が送信されました').getByRole('button').click();
  const [sent] = await requests('/patients/601/consultations');
  expect(sent?.body).toContainEqual({ name: 'previous_id', value: '620' });

  await openHistory(page);
  await expect(cards(page).first()).toHaveAccessibleName(/^田中 美穂.*頬のかゆみ・湿疹.*回答待ち$/);
  await expect(page.getByRole('button', { name: /医師からの回答があります$/ })).toHaveCount(0);
  await cards(page).last().scrollIntoViewIfNeeded();
  await expect(cards(page)).toHaveCount(13);

  // The answer comes while the page is open.
  await page.clock.install();
  await cards(page).first().click();
  await expect(button(page, '相談のキャンセル')).toBeVisible();
  await setState({ answer: true });
  await page.clock.fastForward('01:00');
  await expect(page.getByText('相談履歴詳細')).toBeVisible();
  await button(page, '戻る').click();
  await expect(cards(page).first()).toHaveAccessibleName(/^田中 美穂.*かぜ症候群/);
});

test('after an answer: the coupon at the till, the after-check and the rating', async ({
  page,
  signIn,
  requests,
  push,
}) => {
  await signIn(miho);
  await openHistory(page);
  await page.getByRole('button', { name: /医師からの回答があります$/ }).click();

  await page.getByRole('button', { name: /500円分のクーポン/ }).click();
  const code = page.getByRole('img', { name: 'クーポンのQRコード' });
  await code.scrollIntoViewIfNeeded();
  const { x, y } = (await code.boundingBox())!;
  const clip = { x: Math.ceil(x), y: Math.ceil(y), width: 140, height: 140 };
  const readable = await page.screenshot({ clip });
  // Some browsers darken light pages by themselves.
  const browser = await page.context().newCDPSession(page);
  await browser.send('Emulation.setAutoDarkModeOverride', { enabled: true });
  expect(readable.equals(await page.screenshot({ clip }))).toBe(true);
  await push({ type: 'Coupon_Used', coupon_id: '32' });
  await push({ type: 'Coupon_Used', coupon_id: '31' });
  await expect(page.getByText('クーポンを使用しました。')).toBeVisible();
  await button(page, 'クーポン一覧へ戻る').click();

  await page.getByRole('button', { name: /^アフターチェック/ }).click();
  for (const answer of ['体調不良が軽減した', '行った']) {
    await page.getByRole('radio', { name: answer, exact: true }).click();
    await button(page, 'OK').click();
  }
  await page.getByRole('textbox').fill('接触皮膚炎');
  await button(page, 'OK').click();
  for (const answer of ['買っていない', '不安が減った', '分かりやすかった']) {
    await page.getByRole('radio', { name: answer }).click();
    await button(page, 'OK').click();
  }
  await button(page, 'この内容で送信する').click();
  await dialog(page, 'TAVRO').getByRole('button').click();
  const [activity] = await requests('/consultation_activities');
  expect(activity?.body).toMatchObject({
    id: 620,
    question_1_3: '何という病名と言われましたか？:接触皮膚炎',
  });
  await page.getByRole('button', { name: /^アフターチェック/ }).click();
  await expect(page.getByText('接触皮膚炎').last()).toBeVisible();
  await button(page, '戻る').click();

  await button(page, '医師を評価する').click();
  await button(page, 'はい').click();
  await button(page, '送信する').click();
  await dialog(page, '星評価で先生を評価してください').getByRole('button').click();
  await page.getByRole('radio', { name: '★3.5' }).click();
  await button(page, '送信する').dblclick();
  await button(page, 'OK').click();
  await expect(button(page, '医師を評価する')).toBeVisible();
  const ratings = await requests('/doctor_feed_backs');
  expect(ratings.map(({ body }) => body)).toMatchObject([
    {
      doctor_feed_back: {
        doctor_feed_back_answers_attributes: [{ answer_rate: 3.5 }, { answer_text: '' }],
      },
    },
  ]);
});
