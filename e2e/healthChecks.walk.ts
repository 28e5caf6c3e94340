import type { Page } from '@playwright/test';
import { beginDay, button, expect, test } from './fixtures';

const miho = { login: '+819055557777', password: 'Miho12345' };
const kenichi = { login: '+819066665555', password: 'Aozora12345' };

/** Confirms the open card, which is the last one. */
const confirm = (page: Page) => button(page, 'OK').last().click();

async function choose(page: Page, ...options: string[]) {
  for (const name of options) {
    await page.getByRole('radio', { name, exact: true }).last().click();
    await confirm(page);
  }
}

async function pickValue(page: Page, row: RegExp) {
  await button(page, row).last().click();
  await button(page, '回答する').click();
}

test('a pupil tells the school every morning how they are', async ({ page, signIn, requests, fail }) => {
  await beginDay(page);
  await signIn(miho);
  await button(page, /健康観察 学校への連絡事項/).click();
  await expect(page.getByText('未連絡')).toBeVisible();
  await button(page, /田中 蓮/).click();
  await expect(page.getByText('おはようございます。')).toBeVisible();
  await expect(page.getByText('1/6')).toBeVisible();
  await choose(page, '元気', '登校する', 'いない', 'はい');
  await pickValue(page, /^体温/);
  await confirm(page);
  await page.getByRole('checkbox', { name: 'かぜ薬' }).click();
  await confirm(page);
  const path = '/health_check_answers/602';
  const message = '本日の受付は終了しました。';
  await fail({ path, times: 1, status: 200, body: { status: 200, message } });
  await button(page, '回答を送信する').click();
  await page.getByRole('alertdialog', { name: message }).getByRole('button').click();
  await button(page, '回答を送信する').click();

  await expect.poll(async () => (await requests(path)).length).toBe(2);
  const [, sent] = await requests(path);
  const { answers } = sent?.body as { answers: { question_number: number; value: unknown }[] };
  expect(answers.map(({ question_number, value }) => [question_number, value])).toEqual([
    [3, 136],
    [5, 156],
    [6, 162],
    [7, 164],
    [1, 21],
    [2, 119],
    [8, [171]],
  ]);
  await expect(page.getByText('登録データ詳細')).toBeVisible();
  await expect(page.getByRole('img', { name: 'かぜ薬' })).toBeVisible();
  await page.goBack();
  await button(page, /健康観察 学校への連絡事項/).click();
  await expect(page.getByText(/連絡済/)).toBeVisible();
});

test('somebody who recovers at home reports their oxygen, and shows the health passport', async ({
  page,
  signIn,
  requests,
  fail,
}) => {
  await signIn(kenichi);
  await button(page, '自宅療養者向け健康観察').click();
  await button(page, /森 健一/).click();
  await pickValue(page, /^体温/);
  await choose(page, 'いいえ');
  await pickValue(page, /^酸素飽和度/);
  await pickValue(page, /^脈拍/);
  await page.getByRole('checkbox', { name: 'せき' }).click();
  await confirm(page);
  await button(page, '回答を送信する').click();
  await expect.poll(async () => (await requests('/submit_health_observations')).length).toBe(1);
  const [sent] = await requests('/submit_health_observations');
  expect(sent?.body).toMatchObject({
    company_id: 41,
    health_observation_answers_attributes: [[21], [83], [151], [207], [411]].map((answer_id) => ({
      answer_id,
    })),
  });

  await expect(page.getByText('回答が送信されました')).toBeVisible();
  await expect(page.getByText('80bpm')).toBeVisible();
  await page.goBack();
  const result = { patient_status_color: '#6FCF97' };
  await fail({ path: '/health_passport_informations', times: 1, status: 200, body: { status: 2, result } });
  await button(page, /健康パスポート/).click();
  await button(page, /森 健一/).click();
  const passport = page.getByText('HEALTH PASSPORT').locator('xpath=..');
  await expect(button(page, '再読み込み')).toBeVisible();
  await expect(passport).toHaveCSS('background-color', 'rgb(255, 66, 66)');
  await button(page, '再読み込み').click();
  await expect(passport).toHaveCSS('background-color', 'rgb(111, 207, 151)');
  await expect(page.getByText(/^\d{4}\.\d{1,2}\.\d{1,2} \d\d:\d\d$/)).toBeVisible();
});

test('what was answered yesterday is not told of today', async ({ page, signIn }) => {
  await page.clock.install();
  await signIn(kenichi);
  await button(page, '自宅療養者向け健康観察').click();
  await button(page, /森 健一/).click();
  await pickValue(page, /^体温/);
  await expect(page.getByText(/^2\//)).toBeVisible();
  await page.clock.fastForward('24:00:00');
  await expect(page.getByText(/^1\//)).toBeVisible();
});

test('a questionnaire asks on where an answer calls for it, and keeps what was answered', async ({
  page,
  signIn,
  requests,
}) => {
  await signIn();
  await page.getByRole('tab', { name: 'カルテ' }).click();
  await button(page, /^アンケート/).click();
  await expect(page.getByText('1 - 9 | 13')).toBeVisible();
  await button(page, '次のページ').first().click();
  await expect(page.getByText('11 - 13 | 13')).toBeVisible();
  await button(page, '前のページ').first().click();
  await button(page, /回答受付中/).click();
  await choose(page, 'いいえ');
  await expect(page.getByText('理由を教えてください。')).toBeVisible();
  await button(page, '編集').click();
  await page.getByRole('radio', { name: 'はい' }).click();
  await button(page, 'OK').first().click();
  await page.getByRole('checkbox', { name: 'その他' }).click();
  await expect(button(page, 'OK')).toBeDisabled();
  await page.getByRole('textbox').fill('水泳');
  await confirm(page);
  await pickValue(page, /^何時間/);
  await confirm(page);
  await confirm(page);
  await button(page, 'この内容で送信する').click();
  await expect(page.getByText('アンケートの回答を受け付けました。')).toBeVisible();
  await confirm(page);
  await expect(page.getByRole('checkbox', { name: 'その他', checked: true })).toBeVisible();

  const asked = (await requests('/questionnaires')).length;
  await button(page, '戻る').click();
  await expect(button(page, /受信日時/)).toHaveCount(1);
  expect(await requests('/questionnaires')).toHaveLength(asked);
});

test('a mental check is answered once, and not after its end', async ({ page, signIn }) => {
  await signIn(miho);
  await button(page, /^こころの健康観察/).click();
  await button(page, /田中 蓮/).click();
  await button(page, /^11月/).click();
  await expect(page.getByText('こちらのこころの健康観察は期限切れです。')).toBeVisible();
  await button(page, '戻る').click();
  await button(page, /^冬休み前/).click();
  await choose(page, 'よくある', 'ときどきある');
  // Whoever gets no answer can look at the pupil's results before sending it again.
  await page.route('**/mental_check', (route) => route.abort(), { times: 1 });
  await button(page, 'この内容で送信する').click();
  await button(page, '確認する').click();
  await expect(button(page, '田中 蓮')).toBeVisible();
  await expect(button(page, /^実施開始日.*夏休み明け/s)).toBeVisible();
  await button(page, '戻る').last().click();
  await button(page, 'この内容で送信する').click();
  const notice = page.getByText('こころの健康観察の回答を受け付けました。');
  await expect(notice).toBeVisible();
  await confirm(page);
  await expect(notice).toBeHidden();
  await page.goBack();
  await expect(button(page, /^11月/)).toBeVisible();
  await expect(button(page, /^冬休み前/)).toBeHidden();
});
