import { signUpWithAddress } from './businessAddress';
import { button, expect, test } from './fixtures';

test('a new employee corrects the company code, names the department and comes home', async ({
  page,
  requests,
}) => {
  test.slow();
  // The app looks the company up by itself, and again when more of the account has arrived.
  await page.route('**/get_label', (route) => route.fulfill({ json: { status: 0 } }));
  await signUpWithAddress(page, 'aya.suzuki@hikari.example', '鈴木', '彩');
  const code = page.getByRole('textbox', { name: '企業コード' });
  await expect(code).toBeVisible();
  await page.unroute('**/get_label');
  // The one that came with her address
  await expect(code).toHaveValue('HIKARI01');
  await code.fill('');
  await button(page, '次へ').click();
  await expect(page.getByText('企業コードが必要です')).toBeVisible();
  await code.fill('hikari01');
  await button(page, '次へ').click();
  await expect(page.getByRole('alertdialog', { name: '企業コードが正しくありません。' })).toBeVisible();
  await button(page, 'OK').click();
  await expect(code).toHaveValue('hikari01');

  await code.fill('HIKARI01');
  await button(page, '次へ').click();
  await expect(page.getByText('株式会社ひかり製作所')).toBeVisible();
  await button(page, '次へ').last().click();
  await button(page, '製造部').click();
  await page.getByRole('radio', { name: '品質管理課' }).click();
  await button(page, '所属を確定する').click();
  await button(page, 'OK').click();

  await expect(page.getByRole('tab', { name: 'ホーム' })).toBeVisible();
  expect(await requests('/connect_by_code')).toMatchObject([
    { body: { designation: '品質管理課', company_code: 'HIKARI01' } },
  ]);
});

test("a new pupil registers with the school's ID and comes home", async ({ page, requests }) => {
  test.slow();
  await signUpWithAddress(page, 'naoko.kobayashi@midori-gakuen.example', '小林', '直子');
  await button(page, '続ける').click();
  const id = page.getByRole('textbox', { name: 'ID', exact: true });
  await id.fill('MIDORI12');
  await button(page, '登録する').click();
  await expect(page.getByRole('alertdialog', { name: '教育機関が見つかりません。' })).toBeVisible();
  await button(page, 'OK').click();
  await expect(id).toHaveValue('MIDORI12');
  await id.fill('MIDORI21');
  await button(page, '登録する').click();

  await page.getByRole('button', { name: /^学年・クラス/ }).click();
  await button(page, '3年').click();
  await button(page, '2組').click();
  await page.getByRole('textbox', { name: '出席番号' }).fill('12');
  await button(page, '次へ').click();
  await expect(page.getByRole('alertdialog')).toContainText('クラブ活動が選択されていません。');
  await button(page, 'OK').click();
  await button(page, '所属（課外活動、特別支援学級）').click();
  await button(page, 'クラブ活動').click();
  await button(page, '合唱').click();
  await expect(page.getByText('クラブ活動 合唱')).toBeVisible();
  await button(page, '次へ').click();
  await expect(page.getByText('みどり学園小学校').last()).toBeVisible();
  await page.getByRole('textbox', { name: '姓（ふりがな)' }).fill('こばやし');
  await page.getByRole('textbox', { name: '名（ふりがな)' }).fill('なおこ');
  await button(page, 'この内容で登録する').click();
  await expect(page.getByRole('alertdialog')).toContainText('ユーザー情報の更新が完了しました。');
  await button(page, 'OK').click();

  // The home asks first: nothing of the step is left over it.
  await expect(page.getByRole('alertdialog')).toContainText('位置情報の取得');
  const [registration] = (await requests()).filter(({ method }) => method === 'PUT');
  expect(registration?.body).toContainEqual({ name: 'patient[c_department_id]', value: '2132' });
});
