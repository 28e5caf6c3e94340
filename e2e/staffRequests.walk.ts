import { button, expect, test } from './fixtures';

test("a pupil's parent asks two teachers for a talk, and can't ask again before it is over", async ({
  page,
  fail,
  requests,
  signIn,
}) => {
  test.slow();
  await signIn();
  await page.evaluate(async () => {
    const { token } = JSON.parse(localStorage.getItem('auth')!);
    const body = new FormData();
    body.append('patient[company_id]', '21');
    await fetch('/v9/patients/102', { method: 'PUT', headers: { 'X-USER-TOKEN': token }, body });
  });
  await page.reload();

  const ask = button(page, '学校の先生に相談したい');
  const select = button(page, '選択する');
  await ask.click();
  await expect(select).toBeDisabled();
  await page.getByRole('radio', { name: '山田 花子' }).click();
  await select.click();
  await page.getByRole('checkbox', { name: '石川 由紀' }).click();
  await page.getByRole('checkbox', { name: '青木 直樹' }).click();
  await select.click();
  const message = page.getByRole('textbox').last();
  await message.fill('朝、学校へ行きたがりません。');
  // The first one takes back a conversion.
  await message.dispatchEvent('keydown', { key: 'Process', isComposing: true });
  await message.dispatchEvent('keyup', { key: 'Escape' });
  await page.keyboard.press('Escape');
  await expect(page.getByText('入力した内容が消えてしまいます。')).toBeVisible();
  await button(page, 'やめる').click();
  await button(page, 'OK').click();
  await button(page, '次へ').click();
  await expect(page.getByText('「石川 由紀, 青木 直樹」へ伝えます')).toBeVisible();

  const refusal = { path: '/consultation_requests', method: 'POST', status: 200, times: 1 };
  await fail({ ...refusal, body: { status: 0, message: '送信できません。' } });
  await button(page, 'はい').click();
  await expect(page.getByRole('alertdialog')).toContainText('送信できません。');
  await button(page, 'OK').last().click();
  await button(page, 'はい').click();
  await expect(page.getByText('送信しました')).toBeVisible();
  await button(page, 'OK').click();
  const [, sent] = await requests('/consultation_requests');
  expect(sent?.body).toEqual({
    patient_id: 102,
    teacher_ids: [2192, 2191],
    content: '朝、学校へ行きたがりません。',
    type: 0,
  });

  await ask.click();
  await page.getByRole('radio', { name: '山田 花子' }).click();
  await expect(page.getByText('前回の相談が終わっていません')).toBeVisible();
  await button(page, 'OK').click();
  await expect(select).toBeDisabled();
  await button(page, 'キャンセル').click();
  await expect(page.getByRole('button', { name: /^お医者さんに相談したい/ })).toBeDisabled();
});
