import type { Page } from '@playwright/test';
import { button, expect, test } from './fixtures';

/** Draws all letters in sight twice as large, as phones do for people who ask for it. */
const enlargeLetters = (page: Page) =>
  page.evaluate(() => {
    const texts = Array.from(document.querySelectorAll<HTMLElement>('#root *')).filter((element) =>
      Array.from(element.childNodes).some((child) => child.nodeType === Node.TEXT_NODE),
    );
    const sizes = texts.map((text) => {
      const { fontSize, lineHeight } = getComputedStyle(text);
      return { fontSize: `${parseFloat(fontSize) * 2}px`, lineHeight: `${parseFloat(lineHeight) * 2}px` };
    });
    texts.forEach((text, place) => Object.assign(text.style, sizes[place]));
  });

test('with letters at 200 % a long title covers nothing, and a label keeps its room', async ({
  page,
  signIn,
}) => {
  await signIn();
  await button(page, 'プロフィール').click();
  await button(page, '設定').click();
  await button(page, 'メールアドレスを更新する').click();
  const title = page.getByRole('heading', { name: 'メールアドレスを更新する' });
  const label = page.getByText('現在のメール');
  await expect(label).toBeVisible();
  const { width } = (await label.boundingBox())!;
  await enlargeLetters(page);

  await expect(async () => {
    const [over, below] = [(await title.boundingBox())!, (await label.boundingBox())!];
    expect(over.height).toBeGreaterThan(80);
    expect(below.y).toBeGreaterThan(over.y + over.height);
    expect(below.width).toBeGreaterThanOrEqual(width);
  }).toPass();
});

test('with letters at 200 % a page can be read to its end over a high button', async ({ page, signIn }) => {
  await signIn();
  await page.getByRole('tab', { name: 'お医者さん' }).click();
  await page
    .getByRole('button', { name: /岡本 真理子/ })
    .first()
    .click();
  const end = page.getByText(/夜間もお気軽にどうぞ。$/);
  await expect(end).toBeVisible();
  await enlargeLetters(page);

  await expect(async () => {
    await end.hover();
    await page.mouse.wheel(0, 2000);
    const [text, consult] = [(await end.boundingBox())!, (await button(page, /^相談する/).boundingBox())!];
    expect(text.y + text.height).toBeLessThan(consult.y);
  }).toPass();
});
