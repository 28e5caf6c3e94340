import type { Page } from '@playwright/test';
import { beginDay, button, expect, test } from './fixtures';

const shoichi = { login: '+819077778888', password: 'Asahi12345' };
const next = (page: Page) => button(page, '次　へ');
const openOnlineCare = (page: Page) => button(page, /^オンライン診療/).click();

const bookedBody = (more: object) => ({
  appointment: expect.objectContaining({ agree_repo_patient_id: 701, agree_repo_hospital_id: 9071, ...more }),
});

// Only what has yet to begin can be booked.
test.beforeEach(({ page }) => beginDay(page));

test('from the guide to a first appointment, which can be cancelled', async ({
  page,
  signIn,
  requests,
  fail,
}) => {
  await signIn(shoichi);
  await openOnlineCare(page);
  for (const text of ['対面診療', '診療後に確定します', '10分前', '事前問診', '指定の薬局']) {
    await expect(page.getByText(text)).toBeInViewport();
    await button(page, '次へ').click();
  }
  await page.getByText('小林 正一').click();
  await page.getByText('さくら医院').click({ force: true });
  await expect(next(page)).toBeHidden();
  await page.getByText('みどりクリニック').click();
  await next(page).click();
  await button(page, '新たに事前問診を実施する').click();

  const answered = async (count: number) => {
    await button(page, 'OK').click();
    await expect(button(page, '編集')).toHaveCount(count);
  };
  await page.getByRole('radio', { name: 'その他' }).click();
  await expect(button(page, 'OK')).toBeDisabled();
  await page.getByRole('textbox').fill('めまいがします');
  await answered(1);
  await button(page, 'スキップ').click();
  await expect(button(page, '編集')).toHaveCount(2);
  await answered(3);
  await page.getByPlaceholder('現在の体重').fill('62.5');
  await answered(4);
  await button(page, '体温 °C').click();
  await button(page, '回答する').click();
  await answered(5);
  await answered(6);
  await answered(7);
  await next(page).click();
  await page.getByRole('radio').last().click();
  await next(page).click();

  await button(page, '支払い情報登録').click();
  await button(page, '登録する').click();
  await button(page, 'OK').click();
  await next(page).click();
  await page.getByRole('radio', { name: '11:00 - 11:30' }).click();
  await next(page).click();
  await page.getByRole('radio', { name: '保険証画像登録・更新' }).click();
  await next(page).click();
  await page.getByRole('textbox').fill('01130012');
  await button(page, '登録').click();
  await expect(button(page, '予約を確定する')).toBeVisible();

  // Nobody is asked about a refused number once the visit is booked with the other card.
  await button(page, '戻る').click();
  const body = { status: 0, message: '番号が違います。' };
  await fail({ path: '/patients/701', method: 'PUT', times: 1, status: 200, body });
  await next(page).click();
  await page.getByRole('textbox').fill('0113');
  await button(page, '登録').click();
  await button(page, 'OK').click();
  await page.getByRole('radio', { name: 'マイナンバーカード登録・更新' }).click();
  await next(page).click();
  await button(page, '同意登録を完了し、次へ進む').click();
  await button(page, '予約を確定する').click();
  await button(page, 'OK').click();
  await expect(page.getByText('予約番号')).toBeVisible();
  await page.goBack();
  await button(page, '予約確認画面').click();

  const [interview] = (await requests('/patients/701/pre_interviews')).filter(
    ({ method }) => method === 'POST',
  );
  const { pre_interview: answers } = interview?.body as { pre_interview: object[] };
  expect(answers).toHaveLength(6);
  expect(answers[2]).toMatchObject({ question_id: 504, numeric_value: 62.5, free_text: '' });
  const [member] = (await requests('/patients/701')).filter(({ method }) => method === 'PUT');
  expect(member?.body).toContainEqual({ name: 'patient[insurance_number]', value: '01130012' });
  expect(member?.body).not.toContainEqual(expect.objectContaining({ name: 'patient[hicr_pic]' }));
  const [booking] = (await requests('/appointments')).filter(({ method }) => method === 'POST');
  expect(booking?.body).toEqual(
    bookedBody({
      time_id: 3,
      agree_repo_consultation_id: 602,
      pre_interview_id: expect.any(Number),
      is_mynumber: true,
    }),
  );

  // The wishes for old age are asked for once.
  await page.getByRole('button', { name: /^心肺蘇生を希望しますか？ 選択/ }).click();
  await page.getByRole('radio', { name: '条件によって希望する' }).click();
  await button(page, '登録').last().click();
  await expect(button(page, '登録').last()).toBeDisabled();
  await page.getByRole('textbox', { name: /^心肺蘇生/ }).fill('回復の見込みがあるとき');
  await button(page, '登録').last().click();
  await button(page, 'OK').click();
  await expect(page.getByText('10:50には、入室してください。')).toBeVisible();
  await button(page, '戻る').click();

  // The link to the call comes while the page is open.
  const detail = /\/appointments\/\d+$/;
  await page.route(detail, async (route) => {
    const reply = await route.fetch();
    const { result, ...rest } = await reply.json();
    await route.fulfill({ json: { ...rest, result: { ...result, meeting_url: null } } });
  });
  await page.getByText('次回予約日時').click();
  await expect(page.getByText('リンクはまだ届いていません。')).toBeVisible();
  await page.unroute(detail);
  await page.clock.fastForward('01:00');
  await expect(page.getByText('https://meet.example/wox-pelm-brq')).toBeVisible();
  await button(page, '予約キャンセル').click();
  await button(page, 'はい').click();
  await expect(page.getByText('予約をキャンセルしました。')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('予約可能')).toBeVisible();
});

test('a member joins online care; a booking that is refused can be sent again', async ({
  page,
  signIn,
  fail,
  requests,
}) => {
  await page.evaluate(() => localStorage.setItem('AgreeOnlineMedicalConsultation', 'true'));
  await signIn(shoichi);
  await openOnlineCare(page);
  await page.getByText('小林 結衣').click();
  await page.getByRole('checkbox').first().click();
  await expect(button(page, '同意して進む')).toBeDisabled();
  await page.getByRole('checkbox').last().click();
  await button(page, '同意して進む').click();
  await expect(button(page, 'この内容で登録する')).toBeVisible();
  await button(page, '戻る').click();
  await expect(page.getByText('保険証を登録してください')).toHaveCount(2);

  await button(page, '支払い情報確認').click();
  await button(page, '登録する').click();
  await button(page, 'OK').click();
  await page.getByText('小林 正一').click();
  await page.getByText('みどりクリニック').click();
  await next(page).click();
  await button(page, /^事前問診をスキップ/).click();
  await page.getByRole('radio', { name: '10:30 - 11:00' }).click();
  await next(page).click();
  await fail({
    path: '/appointments',
    method: 'POST',
    times: 1,
    status: 200,
    body: { status: 422, message: '満員です。' },
  });
  await button(page, '予約を確定する').click();
  await expect(page.getByRole('alertdialog')).toContainText('満員です。');
  // The list of times, to which the user may go back
  await expect.poll(async () => (await requests('/schedules')).length).toBe(2);
  await button(page, 'OK').click();
  await button(page, '予約を確定する').click();
  await expect(page.getByRole('alertdialog')).toContainText('予約が確定しました。');
  const bookings = (await requests('/appointments')).filter(({ method }) => method === 'POST');
  expect(bookings.map(({ body }) => body)).toEqual(Array(2).fill(bookedBody({ is_mynumber: false })));
  expect(bookings[0]?.body).not.toHaveProperty('appointment.agree_repo_consultation_id');
});

test('visits that are over are listed for each member', async ({ page, signIn }) => {
  await signIn(shoichi);
  await page.getByRole('tab', { name: 'カルテ' }).click();
  await openOnlineCare(page);
  await expect(page.getByText('3000円')).toBeVisible();
  await expect(page.getByText('処方されたお薬')).toHaveCount(1);
  await button(page, '小林 正一').click();
  await page.getByText('小林 結衣').click();
  await expect(page.getByText('履歴はありません')).toBeVisible();
});
