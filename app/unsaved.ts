import { keepPage } from '@/platform/keepPage';

interface OpenRoute {
  key?: string;
  state?: { routes: readonly OpenRoute[] };
}

/** The screens that stay below whatever a notice leads to; `key` is the key of their route. */
const held = new Set<{ key: string; isWritten: boolean }>();
const isAnyWritten = () => [...held].some(({ isWritten }) => isWritten);

let releasePage = () => {};

/** Tells that something written stands on a screen, or holds it without, until the function that this gives is called. */
export function holdUnsaved(key: string, isWritten = true) {
  const screen = { key, isWritten };
  if (isWritten && !isAnyWritten()) releasePage = keepPage();
  held.add(screen);
  return () => {
    held.delete(screen);
    if (!isAnyWritten()) releasePage();
  };
}

/** Lets the browser reload the page without a question: what is written belongs to an account that has left. */
export const giveUpUnsaved = () => releasePage();

/** Whether something written and not sent stands on that route or on one within it; without a route, anywhere. */
export function hasUnsaved(route?: OpenRoute): boolean {
  if (!route) return held.size > 0;
  return (
    [...held].some(({ key }) => key === route.key) ||
    Boolean(route.state?.routes.some((inner) => hasUnsaved(inner)))
  );
}
