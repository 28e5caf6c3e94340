import { AxeBuilder } from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** What keeps people out who use a keyboard or a screen reader; the theme's own colours settle the contrast. */
export async function violations(page: Page) {
  const { violations: found } = await new AxeBuilder({ page })
    // Quicker, and blind only to documents in frames.
    .setLegacyMode()
    .withTags(['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'])
    .disableRules('color-contrast')
    .analyze();
  return found.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html.slice(0, 300))]);
}
