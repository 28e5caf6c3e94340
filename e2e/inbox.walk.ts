import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

const notice = (page: Page, title: string) => page.getByRole('button', { name: new RegExp(`^${title}`) });
const posted = (requests: { method: string; body?: unknown }[]) =>
  requests.filter(({ method }) => method === 'POST').map(({ body }) => body);

test.beforeEach(async ({ page, signIn }) => {
  await signIn();
  await button(page, /^お知らせ/).click();
  await expect(page.getByText('1 - 20 | 45')).toBeVisible();
});

test('a notice is read, kept from the trash and translated as a whole', async ({ page, requests }) => {
  await notice(page, '健診のご案内').click();
  const title = page.getByText('健診のご案内 & 予約', { exact: true }).last();
  await expect(title).toBeVisible();
  expect(posted(await requests('/user_notifications_multiple_read'))).toEqual([{ notification_id: ['901'] }]);
  await page.getByRole('switch', { name: '保護' }).click();
  await expect(page.getByRole('switch', { name: '保護' })).toBeChecked();

  await button(page, 'Translation（翻訳）').click();
  await page.getByRole('menuitem', { name: 'English' }).click();
  await expect(page.getByText('[en] 健診のご案内 & 予約')).toBeVisible();
  await expect(page.getByText('日時 & 場所')).toBeVisible();
  await button(page, 'English').click();
  await page.getByRole('menuitem', { name: 'オリジナル' }).click();
  await expect(title).toBeVisible();
  await expect(page.getByText('日時 & 場所')).toBeVisible();

  await button(page, '戻る').last().click();
  await expect(button(page, /^健診のご案内.* 保護済み$/)).toBeVisible();
  await page.getByRole('tab', { name: '保護済み' }).click();
  await expect(page.getByText('1 - 2 | 2')).toBeVisible();
});

test('in a wide window a menu opens under its field, and a click beside the app closes it', async ({
  page,
}) => {
  await page.setViewportSize({ width: 1366, height: 768 });
  await notice(page, '健診のご案内').click();
  const field = button(page, 'Translation（翻訳）');
  await field.click();
  const menu = page.getByRole('menu');
  await expect(menu).toBeVisible();
  const { x, y, height } = (await field.boundingBox())!;
  expect(await menu.boundingBox()).toMatchObject({ x, y: y + height });
  await page.mouse.click(10, 10);
  await expect(menu).toBeHidden();
});

test('chosen notices go to the trash, come back and are deleted for good', async ({ page }) => {
  const next = button(page, '次のページ').first();
  await next.click();
  await expect(page.getByText('21 - 40 | 45')).toBeVisible();
  await next.click();
  await expect(page.getByText('41 - 45 | 45')).toBeVisible();
  await expect(next).toBeDisabled();
  await button(page, 'ゴミ箱').click();
  await button(page, 'チェックしたメッセージをゴミ箱に入れる').click();
  await expect(
    page.getByRole('alertdialog', { name: '選択されたメッセージをゴミ箱に移しました。' }),
  ).toBeVisible();
  await button(page, 'OK').click();
  await expect(page.getByText('21 - 40 | 40')).toBeVisible();

  await button(page, 'ゴミ箱を見る').click();
  await expect(page.getByText('1 - 6 | 6')).toBeVisible();
  const restore = button(page, '復元 Tavroへようこそ');
  // The row slides open for whoever comes with the keyboard.
  await restore.focus();
  await restore.click();
  await expect(page.getByText('1 - 5 | 5')).toBeVisible();
  await button(page, 'ゴミ箱を完全に空にする').click();
  await button(page, 'ゴミ箱を空にする').click();
  await button(page, 'OK').click();
  await expect(page.getByText('0 - 0 | 0')).toBeVisible();
  await button(page, '閉じる').click();
  await expect(page.getByText('1 - 20 | 41')).toBeVisible();
});

test('the offer of an interview counts as answered once the server has the answer', async ({
  page,
  fail,
  requests,
}) => {
  const accept = async () => {
    await notice(page, '面談のご案内').click();
    await button(page, '同意して申し込む').click();
  };
  await fail({ path: '/user_answers', times: 1, status: 500 });
  await accept();
  await button(page, 'OK').click();
  await expect(button(page, /^面談のご案内.* 未読$/)).toBeVisible();
  await accept();
  await expect(page.getByRole('alertdialog', { name: '産業医面談の申し込みが完了しました。' })).toBeVisible();
  await button(page, 'OK').click();
  expect(posted(await requests('/user_answers')).at(-1)).toMatchObject({
    answer_text: true,
    stress_check_id: 61,
  });
  await notice(page, '面談のご案内').click();
  await expect(page.getByText('産業医面談の参加可否について既に回答済みです。')).toBeVisible();
});

test('the notice of an after-check leads to the questions about that consultation, and back', async ({
  page,
}) => {
  await notice(page, 'アフターチェックのお願い').click();
  await expect(page.getByText('山田 花子')).toBeVisible();
  await expect(button(page, 'この内容で送信する')).toBeHidden();
  await button(page, '戻る').last().click();
  await expect(notice(page, 'アフターチェックのお願い')).toBeVisible();
});
