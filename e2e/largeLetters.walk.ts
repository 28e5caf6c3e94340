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
