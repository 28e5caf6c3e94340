import type { Locator, Page } from '@playwright/test';
import { expect, test } from './fixtures';

type Role = Parameters<Page['getByRole']>[0];

/** Goes on with the Tab key until the element has the focus, as somebody without a pointer does. */
async function reach(page: Page, role: Role, name: string | RegExp, within: Page | Locator = page) {
  const wanted = within.getByRole(role, { name, exact: true }).last();
  await wanted.waitFor();
  const hasFocus = () => wanted.evaluate((element) => element === document.activeElement);
  // Whoever is led there reads first: a key pressed at once would be a second one.
  if (await hasFocus()) return page.waitForTimeout(1000);
  for (let stop = 0; stop < 40; stop++) {
    await page.keyboard.press('Tab');
    if (await hasFocus()) return;
  }
  throw new Error(`The Tab key doesn't reach "${name}"`);
}

/** The way with the keys, as far as one screen or one question */
const keysOf =
  (page: Page, within?: Locator) =>
  async (role: Role, name: string | RegExp, key = 'Enter') => {
    await reach(page, role, name, within);
    await page.keyboard.press(key);
  };

test('a temperature is recorded with the keyboard alone, from the log-in on', async ({ page, requests }) => {
  const press = keysOf(page);
  const type = async (name: string, text: string) => {
    await reach(page, 'textbox', name);
    await page.keyboard.type(text);
  };
  await press('button', 'ログイン');
  await type('電話番号', '09012345678');
  await press('button', '次へ');
  await type('パスワード', 'Tavro12345');
  await press('button', 'ログイン');
  await press('button', '今はやらない');
  // The home asks for the position.
  await press('button', '戻る');
  await press('button', '相談する');
  await press('button', '山田 太郎');
  await press('button', '体温チェック');
  await expect(page).toHaveTitle(/^体温チェック/);

  await press('button', /^体温/);
  await reach(page, 'slider', '体温の選択');
  for (let step = 0; step < 5; step++) await page.keyboard.press('ArrowDown');
  await press('button', '回答する');
  await press('button', 'OK');
  await press('button', 'OK');
  await press('radio', '元気', 'Space');
  await press('button', 'OK');
  await press('button', '回答を送信する');
  await expect(page.getByText('回答が送信されました')).toBeVisible();
  await expect(page.getByText('36.5°C')).toBeVisible();
  const [sent] = await requests('/submit_temperatures');
  expect(sent?.body).toMatchObject({
    temp_answers_attributes: [{ answer_id: [26] }, {}, { answer_id: [136] }],
  });
});

test('whoever can only hear a consultation is told each question, and finds its answers next', async ({
  page,
  signIn,
}) => {
  await signIn();
  const press = keysOf(page);
  await press('button', '相談する');
  await press('button', '山田 太郎');
  await press('button', '発熱');
  await expect(page.getByRole('heading', { name: '発熱' })).toBeFocused();
  await press('radio', '昨日から', 'Space');
  await press('button', 'OK');
  const question = (title: string) => page.getByRole('group', { name: title });
  await expect(question('一番高かった体温と、測った時間を教えてください。')).toBeFocused();
  await press('button', 'スキップ');
  const symptoms = question('熱のほかにある症状を、すべて選んでください。');
  await expect(symptoms).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(symptoms.getByRole('checkbox').first()).toBeFocused();

  const since = question('熱はいつからありますか？');
  const highest = question('一番高かった体温と、測った時間を教えてください。');
  for (const changed of [since, highest]) {
    await keysOf(page, changed)('button', '編集');
    await expect(changed).toBeFocused();
  }
  for (const [changed, name] of [
    [highest, 'スキップ'],
    [since, 'OK'],
  ] as const) {
    await keysOf(page, changed)('button', name);
    await expect(symptoms).toBeFocused();
  }

  await reach(page, 'button', '戻る');
  // Held, the key is repeated.
  for (let time = 0; time < 3; time++) await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  await press('button', '入力を続ける');
  await expect(page.getByRole('button', { name: '戻る' })).toBeFocused();
});

test('a button whose dialog was closed can be reached again', async ({ page, signIn }) => {
  await signIn();
  const press = keysOf(page);
  await press('button', 'プロフィール');
  await press('button', 'ユーザー管理');
  await press('button', 'ユーザーを追加する');
  for (let time = 0; time < 2; time++) {
    await press('button', '保険証登録 アップロード');
    await press('button', 'キャンセル');
    await expect(page.getByRole('dialog')).toBeHidden();
    await page.keyboard.press('Tab');
  }
});

test('a held key turns one page of a guide', async ({ page, signIn }) => {
  await signIn({ login: '+819077778888', password: 'Asahi12345' });
  await keysOf(page)('button', /^オンライン診療/);
  await reach(page, 'button', '次へ');
  for (let time = 0; time < 9; time++) {
    await page.keyboard.down('Enter');
    await page.waitForTimeout(100);
  }
  await expect(page.getByText('診療後に確定します')).toBeInViewport();
});
