/** For the browser's variants: which element the keyboard and a screen reader are at. */

/** What keys reach: the rows of a wheel don't count, they are parts of one control. */
export const controls = 'a, button, input, label, select, textarea, [tabindex]:not([tabindex="-1"])';

export const isShown = (element: Element) =>
  !element.closest('[inert], [aria-hidden=true]') &&
  // Safari has it since 2024.
  (element.checkVisibility?.({ visibilityProperty: true }) ?? element.getClientRects().length > 0);

export function isFocusLost() {
  const active = document.activeElement;
  return !active || active === document.body || !isShown(active);
}

export const headingIn = (page: ParentNode) =>
  Array.from(page.querySelectorAll<HTMLElement>('h1, [role="heading"]')).find(isShown);

/** Gives the focus to what no key reaches by itself, like a heading. */
export function takeFocus(element: HTMLElement) {
  element.tabIndex = -1;
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
}
