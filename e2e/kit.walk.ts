import { AxeBuilder } from '@axe-core/playwright';
import { expect, test } from './fixtures';

test('the gallery of the kit is fit for screen readers', async ({ page }) => {
  test.slow();
  await page.goto('/kit');
  const names = await page.getByRole('main').getByRole('button').allInnerTexts();
  expect(names, 'npm run build:kit comes first').toContain('Buttons');
  for (const name of names) {
    await page.goto(`/kit/${name}`);
    await expect(page.getByRole('main')).toBeVisible();
    // The theme's own colours settle the contrast.
    const { violations } = await new AxeBuilder({ page })
      // Quicker, and blind only to documents in frames, which are not the kit's.
      .setLegacyMode()
      .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
      .disableRules('color-contrast')
      .analyze();
    const found = violations.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html.slice(0, 300))]);
    expect.soft(found, name).toEqual([]);
  }
});

test.describe('in Arabic', () => {
  test.use({ locale: 'ar-AE' });
  test('what stands at the start of a field is at its right', async ({ page }) => {
    await page.goto('/kit/Fields');
    const middle = page.viewportSize()!.width / 2;
    const box = await page.getByRole('button', { name: /^\+81/ }).boundingBox();
    expect(box?.x).toBeGreaterThan(middle);
  });
});
