import type { Page } from '@playwright/test';
import { beginDay, button, expect, test } from './fixtures';

async function openTests(page: Page, member: string) {
  await page.getByRole('button', { name: /^新型コロナ検査/ }).click();
  await page.getByRole('button', { name: member }).click();
}

async function chooseVenue(page: Page) {
  await button(page, '検査予約').click();
  await button(page, '続ける').click();
  await page.getByRole('textbox', { name: '検査会場コード' }).fill('EKIMAE01');
  await button(page, '登録する').click();
  await button(page, '予約日程選択').click();
}

async function agree(page: Page) {
  await button(page, '同意書確認').click();
  await page.getByRole('textbox', { name: '氏名' }).fill('山田 太郎');
  await button(page, '同意する').click();
}

// Only what has yet to begin can be booked.
test.beforeEach(({ page }) => beginDay(page));

test('a test is booked, moved and cancelled', async ({ page, signIn, requests }) => {
  await signIn();
  await openTests(page, '山田 太郎');
  await chooseVenue(page);
  await button(page, /^予約する/)
    .first()
    .click();
  const freeText = page.getByRole('textbox', { name: 'ご来場の方法' });
  await freeText.fill('電車で伺います');
  await expect(button(page, '予約する')).toBeDisabled();
  await agree(page);
  await expect(page.getByRole('checkbox')).toBeChecked();
  await expect(freeText).toHaveValue('電車で伺います');
  await button(page, '予約する').click();
  await button(page, '新型コロナ検査トップへ').click();
  await expect(page.getByText('ステータス：受付前')).toBeVisible();
  await expect(button(page, '検査予約')).toBeHidden();

  await button(page, '予約の変更・キャンセル').click();
  await button(page, '予約の変更').click();
  await button(page, /^予約する/)
    .nth(1)
    .click();
  await expect(page.getByRole('checkbox')).toBeChecked();
  await button(page, '予約する').click();
  await button(page, '新型コロナ検査トップへ').click();
  await expect(page.getByText(/ 11:00$/)).toBeVisible();

  await button(page, '予約の変更・キャンセル').click();
  const cancel = async () => {
    await button(page, '予約の取り消し').click();
    await button(page, '予約を取り消す').click();
  };
  await page.route('**/slot_register_cancel*', (route) => route.abort(), { times: 1 });
  await cancel();
  await expect(page.getByText(/^予約はすでにキャンセルされている場合があります。/)).toBeVisible();
  await button(page, '確認する').click();
  await expect(page.getByText('ステータス：受付前').last()).toBeInViewport();
  await button(page, '戻る').last().click();
  await cancel();
  await expect(button(page, '検査予約')).toBeVisible();
  const [booked, moved] = await requests('/test_reservations');
  expect(booked).toMatchObject({
    method: 'POST',
    body: {
      test_reservation: { patient_id: 101, free_input_text: '電車で伺います', patient_name: '山田 太郎' },
    },
  });
  expect(moved).toMatchObject({ method: 'PUT', body: { test_reservation: { patient_id: 101 } } });
});

test('a child is registered with the test provider', async ({ page, signIn, requests }) => {
  await signIn();
  await openTests(page, '山田 花子');
  await button(page, '必要情報登録').click();
  await page.getByRole('textbox', { name: '郵便番号' }).fill('1000001');
  await button(page, '郵便番号から住所を入力').click();
  await expect(page.getByRole('textbox', { name: '都道府県・市区町村' })).toHaveValue('東京都千代田区千代田');
  await page.getByRole('textbox', { name: '番地・建物名・号室' }).fill('1番1号');
  await page.getByRole('textbox', { name: '保護者の方の氏名' }).fill('山田 太郎');
  await page.getByRole('textbox', { name: /^電話番号/ }).fill('09012345678');
  await page.getByRole('button', { name: /^保険証登録/ }).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'ギャラリー').click();
  await button(page, '続ける').click();
  await (await chooser).setFiles('service/pictures/home.png');
  await expect(page.getByRole('button', { name: '保険証登録 削除' })).toBeVisible();
  // What was saved shows, though it can't be read anew.
  const look = '**/get_patient_information*';
  await page.route('**/update_patient_information', async (route) => {
    await page.route(look, (route) => route.abort());
    await route.continue();
  });
  await button(page, 'この内容で保存する').click();
  await expect(button(page, '検査予約')).toBeEnabled();
  await page.unroute(look);
  await button(page, '山田 花子').click();
  await page.getByRole('button', { name: '山田 太郎' }).last().click();
  await expect(page.getByText(/結果待ち$/)).toBeVisible();

  const [sent] = await requests('/update_patient_information');
  const parts = sent?.body as { name: string; value?: string; size?: number }[];
  expect(parts).toContainEqual({ name: 'contact_no', value: '9012345678' });
  expect(parts).toContainEqual({ name: 'country_code', value: '+81' });
  expect(parts.find(({ name }) => name === 'hicr_pic')?.size).toBeGreaterThan(0);
});

test('a booked test is passed, and its certificate shown', async ({ page, signIn, requests, setState }) => {
  test.slow();
  await signIn();
  await openTests(page, '山田 太郎');
  await chooseVenue(page);
  await button(page, /^予約する/)
    .first()
    .click();
  await page.getByRole('textbox', { name: 'ご来場の方法' }).fill('電車');
  await agree(page);
  await button(page, '予約する').click();
  await button(page, '新型コロナ検査トップへ').click();

  await button(page, '予約コードの確認').click();
  await button(page, 'タップで回転').click();
  const step = (name: string) => page.getByRole('checkbox', { name });
  await step('受付済みにする').click();
  await step('問診確認済みにする').click();
  await step('検査済みにする').click();
  await button(page, 'キャンセル').click();
  await step('検査済みにする').click();
  await button(page, '検査済みにする').click();
  await expect(step('検査済みにする')).toBeChecked();
  expect((await requests('/update_test_result_type')).map(({ body }) => body)).toEqual(
    [6, 5, 3].map((test_result_type_id) => ({ test_result_type_id, app_language_id: 'ja' })),
  );

  await page.goBack();
  await setState({ testResult: 2 });
  await button(page, '再読み込み').first().click();
  await button(page, '証明書').first().click();
  await expect(page.getByText(/^発行から 0時間0分[3-9]秒 経過$/)).toBeVisible();
  await button(page, '陰性証明書を表示する').click();
  await expect(page.getByTitle('PDF')).toBeVisible();
  await page.goBack();
  await page.route('**/*.pdf', (route) => route.fulfill({ status: 404 }));
  await button(page, '陰性証明書を表示する').click();
  await expect(page.getByText('404 not found')).toBeVisible();
});
