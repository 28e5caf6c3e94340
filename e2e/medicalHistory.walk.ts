import { button, expect, test } from './fixtures';

test('an illness and a drink are found, recorded and saved with the member', async ({
  page,
  requests,
  signIn,
}) => {
  test.slow();
  const alert = page.getByRole('alertdialog');
  const save = () => button(page, '保存する').last().click();
  const choose = async (field: RegExp, option?: string) => {
    await page.getByRole('button', { name: field }).click();
    if (option) await page.getByRole('radio', { name: option, exact: true }).click();
    else await expect(page.getByRole('radio')).toHaveCount(0);
    await button(page, '選択').click();
  };
  await signIn();
  await button(page, 'プロフィール').click();
  await button(page, 'ユーザー管理').click();
  await button(page, '山田 花子').click();
  await button(page, '詳細プロフィールの入力').click();

  await button(page, '病歴を追加する').click();
  await save();
  await expect(alert).toContainText('必要な情報を選択してください');
  await button(page, 'OK').click();
  await button(page, '病名を検索する').click();
  const search = page.getByPlaceholder('検索');
  await search.fill('んんん');
  await expect(page.getByText('検索した情報は見つかりませんでした。')).toBeVisible();
  await search.fill('喘息');
  await page.getByRole('radio', { name: '気管支喘息' }).click();
  await button(page, '選択を完了する').click();
  await button(page, '罹患した時期').click();
  await button(page, '前の年へ').click();
  await page.getByRole('radio', { name: '3月', exact: true }).click();
  await button(page, '選択').click();
  await page.getByRole('radio', { name: '治療中' }).click();
  await save();
  const month = `${new Date().getFullYear() - 1}年03月`;
  await expect(page.getByText(`時期 : ${month}`)).toBeVisible();
  // One search for each word, not for each letter; a list that is slow to draw may ask for its next page.
  const searched = (await requests('/illnesses')).map(({ path }) => decodeURI(path).split('keyword=')[1]);
  expect([...new Set(searched)]).toEqual(['', 'んんん', '喘息']);

  await button(page, '飲酒歴を追加する').click();
  await choose(/^量/);
  await choose(/^頻度/, '毎日');
  await choose(/^種類/, 'ワイン');
  await choose(/^量/, '250ml');
  await choose(/^種類/, 'ビール');
  await save();
  await expect(alert).toContainText('必要な情報を選択してください');
  await button(page, 'OK').click();
  await choose(/^種類/, 'ワイン');
  await expect(button(page, '量 250ml')).toBeVisible();
  await save();
  await expect(page.getByText('種類 : ワイン')).toBeVisible();

  await save();
  await button(page, 'この内容で登録する').click();
  await button(page, 'OK').click();
  const [sent] = (await requests('/patients/102')).filter(({ method }) => method === 'PUT');
  expect(sent?.body).toContainEqual({ name: 'patient[p_illnesses_attributes][0][month]', value: '2' });
  expect(sent?.body).toContainEqual({ name: 'patient[alcohols_attributes][0][quantity]', value: '250ml' });

  await button(page, '山田 花子').click();
  await button(page, '詳細プロフィールの入力').click();
  await expect(page.getByText(`時期 : ${month}`)).toBeVisible();
});
