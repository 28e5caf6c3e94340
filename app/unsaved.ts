import { keepPage } from '@/platform/keepPage';

interface OpenRoute {
  key?: string;
  state?: { routes: readonly OpenRoute[] };
}

/** The screens that stay open below whatever is opened, such as a tapped notice; `key` is the key of their route. */
const held = new Set<{ key: string; isWritten: boolean }>();
const isAnyWritten = () => [...held].some(({ isWritten }) => isWritten);

let releasePage = () => {};

/**
 * Keeps a screen there until the function that this gives is called. What is written on it would be lost with the page,
 * too: a browser asks before it reloads.
 */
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

/** Whether that route or one within it is kept so; without a route, whether any is. */
export function hasUnsaved(route?: OpenRoute): boolean {
  if (!route) return held.size > 0;
  return (
    [...held].some(({ key }) => key === route.key) ||
    Boolean(route.state?.routes.some((inner) => hasUnsaved(inner)))
  );
}
