import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

const tap = (page: Page, name: string | RegExp) => button(page, name).first().click();

test.beforeEach(async ({ page, signIn }) => {
  test.slow();
  await signIn();
  await tap(page, /デジタルワクチン手帳/);
  await tap(page, '山田 太郎');
});

test('a vaccination is booked at the venue of a code, moved and cancelled', async ({ page, requests }) => {
  const sent = async () =>
    (await requests('/vaccination_reservations')).map(({ method, body }) => ({
      method,
      ...(body as { vaccination_reservation: object }).vaccination_reservation,
    }));
  await tap(page, /^インフルエンザワクチン/);
  await tap(page, /^予約する/);
  await tap(page, '続ける');
  await tap(page, '登録する');
  await expect(page.getByText('該当の会場IDを入力してください')).toBeVisible();
  await tap(page, 'OK');
  await page.getByRole('textbox', { name: '会場コード' }).fill('ＭＩＤＯＲＩ－５ ');
  await tap(page, '登録する');
  await expect(page.getByText('会場情報の確認')).toBeVisible();
  await tap(page, '予約する');
  await expect(page.getByText('入力してください')).toBeVisible();
  await page.getByRole('textbox', { name: '勤務先' }).fill('本社');
  await tap(page, '予約する');
  await tap(page, 'カレンダーから探す');
  await tap(page, '次の月');
  await tap(page, '前の月');
  const [, inTwoDays] = await page.getByText(/^\d\d月\d\d日 10:00$/).allTextContents();
  await tap(page, /^予約する/);
  await page.getByRole('checkbox').click();
  await tap(page, '予約を確定する');
  await tap(page, 'ワクチン接種記録画面に戻る');
  await expect(page.getByText('インフルエンザワクチン 1回目')).toBeVisible();
  expect(await sent()).toMatchObject([{ method: 'POST', vaccine_id: 2, vaccination_frequency: 1 }]);

  await button(page, /^予約取消・変更/)
    .last()
    .click();
  await page.getByRole('textbox', { name: '勤務先' }).fill('大阪工場');
  await tap(page, '予約の変更');
  await button(page, /^予約する/)
    .nth(1)
    .click();
  await expect(page.getByText(inTwoDays!).last()).toBeVisible();
  await page.getByRole('checkbox').click();
  await tap(page, '予約を確定する');
  await tap(page, 'ワクチン接種記録画面に戻る');
  expect((await sent())[1]).toMatchObject({
    method: 'PUT',
    isReservationUpdate: true,
    input_areas: [{ input_text: '大阪工場' }, { input_text: '' }, { input_text: '' }],
  });

  await button(page, /^予約取消・変更/)
    .last()
    .click();
  await tap(page, '予約の取り消し');
  await tap(page, '予約を取り消し');
  await tap(page, 'OK');
  await expect(page.getByText('インフルエンザワクチン 1回目')).toBeHidden();
});

test('a dose is recorded with its certificate, then asked about, and the answers are changed', async ({
  page,
  requests,
}) => {
  const hour = 60 * 60 * 1000;
  await page.clock.install({ time: Date.now() - 24 * hour });
  await tap(page, /^インフルエンザワクチン/);
  await tap(page, /^接種情報を入力/);
  await expect(button(page, /^接種日時/)).toBeVisible();
  // Nobody has chosen the time at which the form was opened.
  await page.clock.fastForward(23 * hour);
  await tap(page, /^メーカー/);
  await page.getByText('みどり製薬').click();
  await tap(page, '選択');
  await tap(page, /アップロード$/);
  await tap(page, '閉じる');
  await tap(page, 'ギャラリー');
  const chooser = page.waitForEvent('filechooser');
  await tap(page, '続ける');
  await (await chooser).setFiles('service/pictures/home.png');
  await tap(page, 'この内容で保存する');
  await expect(page.getByText('接種済', { exact: true })).toBeVisible();
  await expect(page.getByText('画像なし')).toBeHidden();
  const [sent] = await requests('/vaccination_records');
  const { value: given } = (sent?.body as { name: string; value: string }[]).find(
    ({ name }) => name === 'vaccination_date',
  )!;
  expect(Date.parse(given)).toBeGreaterThan(Date.now() - 2 * hour);

  await tap(page, '定期チェックが届いています。');
  await tap(page, /未回答$/);
  await page.getByRole('radio', { name: 'はい' }).click();
  await tap(page, 'OK');
  await page.getByRole('radio', { name: 'いいえ' }).click();
  await tap(page, 'OK');
  await tap(page, '回答を送信する');
  await page.getByRole('tab', { name: '問診履歴' }).click();
  await expect(page.getByText('なし', { exact: true })).toBeVisible();
  await tap(page, 'データの編集');
  await tap(page, 'OK');
  await page.getByRole('radio', { name: 'はい' }).click();
  await tap(page, 'OK');
  await page.getByRole('checkbox', { name: '頭痛' }).click();
  await tap(page, 'OK');
  // It arrives, its answer doesn't: what is corrected then is no further symptom.
  await page.route(
    '**/vaccinated_medical_interviews',
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await tap(page, '回答を送信する');
  await tap(page, 'OK');
  await button(page, '編集').last().click();
  await page.getByRole('checkbox', { name: '頭痛' }).click();
  await page.getByRole('checkbox', { name: 'その他' }).click();
  await tap(page, 'OK');
  await expect(page.getByText('コメントを入力してください')).toBeVisible();
  await page.getByRole('textbox').fill('腕が重い');
  await tap(page, 'OK');
  await tap(page, '回答を送信する');
  await expect(page.getByText('腕が重い')).toBeVisible();
  await expect(page.getByText('頭痛')).toBeHidden();
  await tap(page, '戻る');
  await expect(page.getByText('回答済')).toBeVisible();
});

test('a dose that was recorded on another phone meanwhile keeps what it says there', async ({
  page,
  request,
  requests,
}) => {
  await expect(button(page, /^接種済みにする/)).toBeVisible();
  const data = { login: '+819012345678', password: 'Tavro12345' };
  const { result } = await (await request.post('/v9/users/sign_in', { data })).json();
  const recorded = { vaccination_date: '2026-01-20T10:00:00+09:00', vaccination_record_status: '3' };
  await request.put('/v9/vaccination_records', {
    headers: { 'X-USER-TOKEN': result.user.authentication_token },
    multipart: {
      ...recorded,
      patient_id: 101,
      vaccine_id: 1,
      vaccination_record_id: 902,
      vaccination_frequency: 2,
    },
  });
  await tap(page, /^接種済みにする/);
  await tap(page, /^メーカー/);
  await page.getByText('みどり製薬').click();
  await tap(page, '選択');
  await tap(page, 'この内容で保存する');
  await tap(page, '予約削除し、接種記録する');
  await expect(page.getByText('予定されているワクチン接種はありません。')).toBeVisible();
  const sent = (await requests('/vaccination_records')).at(-1)?.body as { name: string; value: string }[];
  const values = Object.fromEntries(sent.map(({ name, value }) => [name, value]));
  expect(values).toMatchObject({ ...recorded, manufacturer_id: '1' });
});

test('whoever has corrected the first dose of several comes back to it', async ({ page }) => {
  await tap(page, /^新型コロナワクチン/);
  const first = button(page, /^接種情報を編集/);
  await first.click();
  await tap(page, 'この内容で保存する');
  await expect(page.getByText('この内容で保存する')).toBeHidden();
  await expect(first).toBeInViewport();
});
