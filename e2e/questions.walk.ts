import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

/** The last one: it stands on the open card. */
const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

async function openCondition(page: Page, name: string) {
  await tap(page, '相談する');
  await tap(page, '山田 太郎');
  await tap(page, name);
}

test('a questionnaire is answered card by card, changed, and still there after a look at the checkout', async ({
  page,
  signIn,
}) => {
  await signIn();
  await openCondition(page, '発熱');
  await page.getByRole('radio', { name: '昨日から' }).click();
  await tap(page, 'OK');

  await page.getByRole('button', { name: /^体温/ }).click();
  await page.getByText('36.0°C').hover();
  await page.mouse.wheel(0, 44);
  await tap(page, '回答する');
  await expect(page.getByRole('button', { name: '体温 36.1°C' })).toBeVisible();
  await tap(page, 'OK');

  await page.getByRole('textbox').fill('寒気がします');
  await tap(page, 'OK');
  await page.getByRole('radio', { name: 'のど' }).click();
  await page.getByRole('checkbox', { name: '声がかれる' }).click();
  await tap(page, 'OK');
  await expect(page.getByText('のど：声がかれる')).toBeVisible();
  for (let left = 5; left > 0; left--) {
    await expect(page.getByText(`${10 - left}/9`)).toBeVisible();
    await tap(page, 'スキップ');
  }

  await page.getByRole('button', { name: '編集' }).first().click();
  await page.getByRole('radio', { name: '今日から' }).click();
  await tap(page, 'OK');
  await tap(page, 'この内容で相談する');
  await page.getByRole('button', { name: 'はい' }).click();
  await expect(page.getByText('医師の条件設定')).toBeVisible();

  await tap(page, '戻る');
  await expect(page.getByText('寒気がします')).toBeVisible();
});

for (const height of [690, 768]) {
  test(`at ${height} px "スキップ" never comes to where a finger goes for "OK"`, async ({ page, signIn }) => {
    await page.setViewportSize({ width: 390, height });
    await signIn();
    await openCondition(page, '発熱');
    const ok = (await button(page, 'OK').boundingBox())!;
    const seenThere = page.evaluate(
      async ([x, y]) => {
        const seen = new Set<string | null | undefined>();
        for (const start = Date.now(); Date.now() < start + 2000; await new Promise(requestAnimationFrame))
          seen.add(document.elementFromPoint(x, y)?.textContent);
        return [...seen];
      },
      [ok.x + ok.width / 2, ok.y + ok.height / 2] as const,
    );
    await page.getByRole('radio', { name: '昨日から' }).click();
    expect(await seenThere).not.toContain('スキップ');
  });
}

test('the stress check asks what the answers call for, and is sent', async ({ page, signIn, requests }) => {
  test.slow(); // 25 questions
  await signIn();
  await openCondition(page, 'ストレスチェック');
  await tap(page, 'ミニストレスチェック（25項目）');
  for (let question = 1; question <= 23; question++) {
    await expect(page.getByText(`${question}/25`)).toBeVisible();
    await page.getByRole('radio').first().click();
    await tap(page, 'OK');
  }
  await page.getByRole('radio', { name: 'いいえ' }).click();
  // The button that sends the check comes to stand where "OK" was.
  await page.getByRole('button', { name: 'OK' }).dblclick();
  await expect(page.getByRole('button', { name: '回答を送信する' })).toBeVisible();
  await tap(page, '編集');
  await page.getByRole('radio', { name: 'はい' }).click();
  await tap(page, 'OK');
  await expect(page.getByRole('checkbox', { name: 'その他' })).toBeInViewport();
  await page.getByRole('checkbox', { name: '腰痛' }).click();
  await page.getByRole('checkbox', { name: 'その他' }).click();
  await tap(page, 'OK');
  await tap(page, '回答を送信する');
  await expect(page.getByText(/^\d{4}年\d\d月\d\d日$/)).toBeVisible();
  await tap(page, '質問の言語 JP');
  await page.getByRole('menuitem', { name: 'EN' }).click();
  await expect(page.getByText('Amount of work')).toBeVisible();

  const [sent] = await requests('/stress_checks');
  expect(sent?.body).toMatchObject({
    version: '2',
    stress_check_language: 'jp',
    ans_text: 'はい , 腰痛 , その他',
  });

  await tap(page, '戻る');
  await expect(page.getByRole('button', { name: /結果待ち/ })).toBeDisabled();
  await page
    .getByRole('button', { name: /結果報告/ })
    .first()
    .click();
  await expect(page.getByText(/^\d{4}年\d\d月$/)).toBeVisible();
  await tap(page, '戻る');
  await tap(page, 'ストレスチェック実施');
  await tap(page, '山田 太郎');
  await expect(page.getByRole('button', { name: 'ストレスチェック（59項目）' })).toBeVisible();
});

test('the temperature check is sent with the picked values', async ({ page, signIn, requests }) => {
  await signIn();
  await openCondition(page, '体温チェック');
  await page.getByRole('button', { name: /^体温/ }).click();
  await tap(page, '回答する');
  await tap(page, 'OK');
  await expect(page.getByText('2/4')).toBeVisible();
  await tap(page, 'OK');
  await page.getByRole('radio', { name: '調子が悪い', exact: true }).click();
  await tap(page, 'OK');
  await page.getByRole('checkbox', { name: 'せき' }).click();
  await tap(page, 'OK');
  await page.getByRole('radio', { name: 'いつもどおり' }).click();
  await tap(page, 'OK');
  // Whoever is well after all is asked about no symptoms, nor is one sent that still stands there.
  await button(page, '編集').nth(2).click();
  await page.getByRole('radio', { name: '元気' }).click();
  await button(page, '編集').nth(2).click();
  await page.getByRole('checkbox', { name: 'のどの痛み' }).click();
  await tap(page, '回答を送信する');
  await expect(page.getByText('回答が送信されました')).toBeVisible();
  await expect(page.getByText('36.0°C')).toBeVisible();

  const [sent] = await requests('/submit_temperatures');
  expect(sent?.body).toMatchObject({
    temp_answers_attributes: [{ answer_id: [21] }, {}, { answer_id: [136] }],
  });

  await tap(page, '戻る');
  await expect(page.getByText('週平均')).toBeVisible();
  await expect(page.getByRole('button', { name: /36\.0 °C/ })).toBeVisible();
  await tap(page, '戻る');
  await expect(page.getByRole('tab', { name: 'カルテ', selected: true })).toBeVisible();
});

test('answers are dropped by the back button or a reload only once the user has agreed', async ({
  page,
  signIn,
}) => {
  const question = page.getByRole('alertdialog', { name: '入力をやめますか？' });
  await signIn();
  await openCondition(page, '発熱');
  await page.getByRole('radio', { name: '昨日から' }).click();
  await tap(page, 'OK');

  const reload = page.waitForEvent('dialog');
  await page.evaluate(() => void setTimeout(() => location.reload()));
  expect((await reload).type()).toBe('beforeunload');
  await (await reload).dismiss();

  await page.goBack();
  await expect(question).toBeVisible();
  // As Android's browser does at the second press of its back button
  await page.evaluate(() => document.querySelector('dialog')?.close());
  await tap(page, '入力を続ける');
  await expect(page.getByText('昨日から')).toBeVisible();
  await page.goBack();
  await tap(page, 'やめる');
  await expect(question).toBeHidden();
  await expect(page.getByRole('heading', { name: '相談内容を選択' })).toBeVisible();
});
