import { button, expect, test } from './fixtures';

const card = {
  name: 'card.png',
  mimeType: 'image/png',
  buffer: Buffer.from(
    'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
    'base64',
  ),
};

test("a father joins the family at the owner's address, shows his card, and leaves again", async ({
  page,
  requests,
  signIn,
}) => {
  test.slow();
  const alert = page.getByRole('alertdialog');
  const entry = (name: string) => page.getByRole('textbox', { name, exact: true });
  const choose = async (field: RegExp, option: string) => {
    await page.getByRole('button', { name: field }).click();
    await page.getByRole('radio', { name: option, exact: true }).click();
    await button(page, '選択').click();
  };
  const sent = async (method: string) =>
    (await requests()).filter(
      (request) => request.method === method && /\/patients(\/\d+)?$/.test(request.path),
    );

  await signIn();
  await button(page, 'プロフィール').click();
  await button(page, 'ユーザー管理').click();
  await button(page, 'ユーザーを追加する').click();
  await button(page, 'この内容で登録する').click();
  await expect(alert).toContainText('入力にエラーがあります。');
  await expect(alert).toContainText('・姓（ふりがな）を入力してください');
  await button(page, '閉じる').last().click();

  await entry('姓').fill('山田');
  await entry('姓（ふりがな)').fill('やまだ');
  await entry('名').fill('一郎');
  await entry('名（ふりがな)').fill('いちろう');
  await page.getByRole('button', { name: /^生年月日/ }).click();
  await page.locator('input[type=date]').fill('1955-03-08');
  await page.locator('input[type=date]').press('Enter');
  await choose(/^性別/, '男性');
  await choose(/^続柄/, '父');
  await page.getByRole('checkbox', { name: 'メインユーザーと違う住所を入力する' }).click();
  await button(page, 'この内容で登録する').click();
  await expect(alert).toContainText('ユーザーが追加されました。');
  await button(page, 'OK').click();
  const [{ body }] = await sent('POST');
  for (const part of [
    { name: 'patient[postal_code]', value: '1540024' },
    { name: 'patient[relation_ship_id]', value: '4' },
  ]) {
    expect(body).toContainEqual(part);
  }

  await page.reload();
  await button(page, 'プロフィール').click();
  await button(page, 'ユーザー管理').click();
  await button(page, '山田 一郎').click();
  await button(page, '身分証登録 アップロード').click();
  await button(page, 'ギャラリー').click();
  const file = page.waitForEvent('filechooser');
  await button(page, '続ける').click();
  await (await file).setFiles(card);
  await expect(button(page, '身分証登録 削除')).toBeVisible();
  await button(page, 'この内容で登録する').click();
  await button(page, 'OK').click();
  await button(page, '山田 一郎').click();
  await button(page, '身分証登録 削除').click();
  await button(page, 'この内容で登録する').click();
  await button(page, 'OK').click();
  const cards = (await sent('PUT')).map((request) =>
    (request.body as { name: string }[]).find(({ name }) => name === 'patient[id_card]'),
  );
  expect(cards).toMatchObject([{ size: card.buffer.length }, { value: '' }]);

  await button(page, '山田 一郎').click();
  await button(page, 'このユーザーを削除する').click();
  await button(page, 'ユーザー削除').click();
  await button(page, 'OK').click();
  await expect(button(page, '山田 花子')).toBeVisible();
  await expect(button(page, '山田 一郎')).toBeHidden();
});
