import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const back = (page: Page) => button(page, '戻る').click();

test('a member and a condition lead to its questions, found in the list or by a search', async ({
  page,
  signIn,
  requests,
}) => {
  const asked = async () =>
    (await requests('/questions')).map(({ path }) => path.match(/diseases\/(\d+)/)?.[1]);
  await signIn();
  await button(page, '相談する').click();
  await expect(heading(page, 'ユーザー選択')).toBeVisible();
  await button(page, '山田 太郎').click();
  await expect(heading(page, '相談内容を選択')).toBeVisible();

  const search = page.getByRole('searchbox', { name: '病状を検索' });
  await search.fill('ががが');
  await expect(page.getByText('該当する病状は見つかりませんでした。')).toBeVisible();
  await search.fill('咳');
  await expect(button(page, '発熱')).toBeHidden();
  // What was tapped is a hit, though the text has gone and the whole list is about to come back.
  await search.fill('');
  await button(page, 'せき・たん').click();
  await expect.poll(asked).toEqual(['303']);
  await back(page);

  await button(page, '体温チェック').click();
  await expect(page.getByText('体温を入力してください。')).toBeVisible();
  await back(page);
  await button(page, '発熱').click();
  await expect.poll(asked).toEqual(['303', '301']);
  await back(page);

  await button(page, 'ストレスチェック').click();
  await button(page, /^質問の言語/).click();
  await page.getByRole('menuitem', { name: 'EN' }).click();
  await button(page, 'Mini Stress Check (25 items)').click();
  await expect.poll(async () => (await requests('/groups')).map(({ path }) => path)).toHaveLength(1);
  const [request] = await requests('/groups');
  expect(request?.path).toContain('locale=en');
  await expect(page.getByText('ミニストレスチェック', { exact: true })).toBeVisible();
});

test('a part of the body is asked for before the questions, also for a condition found by a search', async ({
  page,
  signIn,
  requests,
}) => {
  await signIn();
  await button(page, '相談する').click();
  await button(page, '山田 太郎').click();
  await button(page, 'しびれ・むくみ・はれ').click();
  await page.getByRole('searchbox', { name: '病状を検索' }).fill('むく');
  await expect(button(page, 'しびれ')).toBeHidden();
  await button(page, 'むくみ').click();
  await button(page, '頭周辺').click();
  await page.getByRole('radio', { name: '首' }).click();
  await button(page, '次へ').click();
  await expect(page.getByText('むくみ（首）')).toBeVisible();
  expect((await requests('/diseases/4002/questions')).length).toBe(1);
});

test('on a device that a company shares, nothing of a member is loaded before the password', async ({
  page,
  signIn,
  requests,
}) => {
  await signIn({ login: '+819033334444', password: 'Hikari12345' });
  await button(page, '相談する').click();
  await expect(heading(page, 'ユーザー選択')).toBeVisible();
  const before = (await requests()).length;
  await button(page, '渡辺 誠').click();
  const password = page.getByRole('textbox', { name: 'パスワードを入力してください。' });
  await password.fill('Wrong12345');
  await button(page, '次へ').click();
  await button(page, 'OK').click();
  await expect(password).toHaveValue('Wrong12345');
  await password.fill('Makoto12345');
  await button(page, '次へ').click();
  await expect(heading(page, '相談内容を選択')).toBeVisible();

  const paths = (await requests()).slice(before).map(({ path }) => path.replace(/^.*\/\//, ''));
  expect(paths.filter((path) => /patient|disease/.test(path))).toEqual([
    'patients/502/password_verification',
    'patients/502/password_verification',
    'disease_list?age_type_id=2&gender_type_id=0',
  ]);
});

test("the browser's back button goes back a screen and takes an open dialog first", async ({
  page,
  signIn,
}) => {
  await signIn();
  await button(page, '相談する').click();
  await button(page, '山田 太郎').click();
  await expect(heading(page, '相談内容を選択')).toBeVisible();

  await page.goBack();
  await expect(heading(page, 'ユーザー選択')).toBeVisible();
  await button(page, '山田 太郎').click();
  await button(page, 'ストレスチェック').click();
  await button(page, /^質問の言語/).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('menuitem', { name: 'EN' })).toBeHidden();
  await expect(button(page, /^質問の言語/)).toBeVisible();
  await page.goBack();
  await page.goBack();
  await page.goBack();
  await expect(button(page, '相談する')).toBeVisible();
});
