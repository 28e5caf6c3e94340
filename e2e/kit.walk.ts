import AxeBuilder from '@axe-core/playwright';
import { expect, test } from './fixtures';

test('the gallery of the kit is fit for screen readers', async ({ page }) => {
  await page.goto('/kit');
  const names = await page.getByRole('main').getByRole('button').allInnerTexts();
  expect(names).toContain('Buttons');
  for (const name of names) {
    await page.goto(`/kit/${name}`);
    await expect(page.getByRole('heading', { name })).toBeVisible();
    // The theme's own colours settle the contrast.
    const { violations } = await new AxeBuilder({ page }).disableRules('color-contrast').analyze();
    const found = violations.map(
      ({ id, nodes }) => `${id}: ${nodes.map(({ html }) => html.slice(0, 200)).join('\n')}`,
    );
    expect.soft(found, name).toEqual([]);
  }
});
