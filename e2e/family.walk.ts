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
  const [request] = await sent('POST');
  for (const part of [
    { name: 'patient[postal_code]', value: '1540024' },
    { name: 'patient[relation_ship_id]', value: '4' },
  ]) {
    expect(request?.body).toContainEqual(part);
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
  // The button that opened the alert is gone.
  await expect(page.getByRole('heading', { name: 'ユーザー管理' })).toBeFocused();
});

test('a child is added with an address found by its postal code, and with a school', async ({
  page,
  signIn,
}) => {
  test.slow();
  const entry = (name: string) => page.getByRole('textbox', { name, exact: true });
  const organisation = page.getByRole('button', { name: /^組織/ });
  await signIn();
  await button(page, 'プロフィール').click();
  await button(page, 'ユーザー管理').click();
  await page.getByRole('button', { name: /^子どもを追加する/ }).click();
  await entry('姓').fill('山田');
  await entry('姓（ふりがな)').fill('やまだ');
  await entry('名').fill('三郎');
  await entry('名（ふりがな)').fill('さぶろう');
  await page.getByRole('button', { name: /^生年月日/ }).click();
  await page.locator('input[type=date]').fill('2017-05-05');
  await page.locator('input[type=date]').press('Enter');
  await page.getByRole('button', { name: /^性別/ }).click();
  await page.getByRole('radio', { name: '男性' }).click();
  await button(page, '選択').click();

  await entry('郵便番号').fill('4980000');
  await button(page, '郵便番号から住所を入力').click();
  await expect(page.getByText('「4980000」に該当する住所は見つかりませんでした')).toBeVisible();
  await entry('郵便番号').fill('1000001');
  await button(page, '郵便番号から住所を入力').click();
  await expect(entry('都道府県・市区町村')).toHaveValue('東京都千代田区千代田');
  // What is typed while a slow answer is on its way stays.
  await page.route('**/api/search?*', async (route) => {
    await entry('都道府県・市区町村').fill('東京都千代田区丸の内');
    await route.continue();
  });
  const answered = page.waitForEvent('requestfinished', (request) => request.url().includes('/api/search?'));
  await button(page, '郵便番号から住所を入力').click();
  await answered;
  await entry('番地・建物名・号室').pressSequentially('1-1 101');
  for (let digits = 0; digits < 3; digits++) await entry('番地・建物名・号室').press('Backspace');
  await entry('番地・建物名・号室').pressSequentially('201');
  await expect(entry('番地・建物名・号室')).toHaveValue('1-1 201');
  await expect(entry('都道府県・市区町村')).toHaveValue('東京都千代田区丸の内');

  const registerSchool = async () => {
    await organisation.click();
    await button(page, '続ける').click();
    await entry('ID').fill('MIDORI21');
    await button(page, '登録する').click();
  };
  await registerSchool();
  await expect(page.getByRole('button', { name: /^学年・クラス/ })).toBeVisible();
  // A school that is left without a class was a mistake.
  await button(page, '戻る').click();
  await expect(organisation).not.toContainText('みどり学園小学校');
  await registerSchool();
  await page.getByRole('button', { name: /^学年・クラス/ }).click();
  await button(page, '3年').click();
  await button(page, '2組').click();
  await button(page, '所属（課外活動、特別支援学級）').click();
  await button(page, 'クラブ活動').click();
  await button(page, '合唱').click();
  await button(page, '次へ').click();
  await expect(entry('名')).toHaveValue('三郎');
  await button(page, 'この内容で登録する').click();
  await button(page, 'OK').click();
  await button(page, '山田 三郎').click();
  await expect(organisation).toContainText('みどり学園小学校');
});

test('whoever leaves a save that takes long edits the next member undisturbed', async ({ page, signIn }) => {
  const name = page.getByRole('textbox', { name: '名', exact: true });
  let release = () => {};
  const held = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/patients/102', async (route) => {
    await held;
    await route.continue();
  });
  await signIn();
  await button(page, 'プロフィール').click();
  await button(page, 'ユーザー管理').click();
  await button(page, '山田 花子').click();
  await name.fill('はな');
  await button(page, 'この内容で登録する').click();
  // The first way out waits for what is being sent.
  await page.goBack();
  await page.goBack();
  await button(page, '離れる').click();
  await button(page, '山田 太郎').click();
  await name.fill('たろう');
  const saved = page.waitForResponse('**/patients/102');
  release();
  await saved;
  await page.waitForTimeout(500);
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(name).toHaveValue('たろう');
  await page.goBack();
  await button(page, '入力を続ける').click();
  await expect(name).toHaveValue('たろう');
  await page.goBack();
  await button(page, 'やめる').click();
  await expect(button(page, '山田 はな')).toBeVisible();
});
