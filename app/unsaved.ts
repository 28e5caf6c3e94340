import { keepPage } from '@/platform/keepPage';

interface OpenRoute {
  key?: string;
  state?: { routes: readonly OpenRoute[] };
}

/** One for each place where something stands that would be lost with its screen; `key` is the key of the screen's route. */
const held = new Set<{ key: string }>();

let releasePage = () => {};

/** Tells that something written stands on a screen, until the function that this gives is called. */
export function holdUnsaved(key: string) {
  const writing = { key };
  if (!held.size) releasePage = keepPage();
  held.add(writing);
  return () => {
    held.delete(writing);
    if (!held.size) releasePage();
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
