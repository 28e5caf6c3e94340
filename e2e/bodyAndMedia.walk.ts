import path from 'node:path';
import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

const photo = path.join(__dirname, '../service/pictures/skin.png');
const video = path.join(__dirname, 'files/short.webm');

async function openFigure(page: Page) {
  await button(page, '相談する').click();
  await page.getByText('山田 太郎').last().click();
  // The second tap would fall on the figure that the first one opens.
  await page.getByText('痛み', { exact: true }).dblclick({ delay: 100 });
}

/** Chooses a file behind the sheet, the explanation and the system's dialog. */
async function choose(page: Page, source: string, file: string) {
  await button(page, source).click();
  const dialog = page.waitForEvent('filechooser');
  await button(page, '続ける').click();
  await (await dialog).setFiles(file);
}

test('a part of the body is asked about, and photos and a video go out with the answers', async ({
  page,
  signIn,
  requests,
}) => {
  await signIn();
  await openFigure(page);
  await button(page, '胴体').click();
  await page.getByRole('radio', { name: '腹' }).click();
  await button(page, '次へ').click();

  for (let card = 0; card < 3; card++) await button(page, 'スキップ').click();
  await button(page, 'アップロード').click();
  await choose(page, 'ギャラリー', photo);
  await button(page, 'OK').click();

  await button(page, '写真・動画を追加').click();
  await choose(page, 'カメラ', photo);
  await button(page, '写真・動画を追加').click();
  await choose(page, 'ビデオ', video);
  await expect(button(page, '削除')).toHaveCount(2);
  await page.getByRole('textbox').fill('きのうから痛みます');
  await button(page, 'OK').click();

  await button(page, 'この内容で相談する').click();
  await button(page, /^上記の内容で医師に相談する/).click();
  await expect
    .poll(() => requests('/consultations'))
    .toContainEqual(expect.objectContaining({ method: 'POST' }));
  const post = (await requests('/consultations')).find(({ method }) => method === 'POST')!;
  expect(post.body).toEqual(
    expect.arrayContaining([
      { name: 'body_section_id', value: '3' },
      { name: 'body_part_id', value: '22' },
    ]),
  );
  const files = (post.body as { name: string; size?: number }[]).filter(({ size }) => size);
  expect(files.map(({ name }) => name.replace(/.*attributes/, ''))).toEqual([
    '[0][a_image]',
    '[1][a_video]',
    '[0][a_image]',
  ]);
});

test('a part without questions leads back to the conditions', async ({ page, signIn }) => {
  await signIn();
  await openFigure(page);
  await button(page, '背面').click();
  await button(page, '背面').first().click();
  await page.getByRole('radio', { name: '股関節' }).click();
  await button(page, '次へ').click();
  await page.getByRole('alertdialog', { name: '対応する問診がありません' }).getByRole('button').click();
  await expect(page.getByText('相談内容を選択')).toBeVisible();
});
