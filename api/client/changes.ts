import type { Outcome } from './call';

/**
 * What may have changed in a list or a card: the outcomes of calls, the coupons that a store takes, which answers were
 * read, and whether the session still holds.
 */
export type Change = Outcome | 'coupon' | 'reading' | 'session';

type Read = () => unknown;
const readers = new Set<{ changes: readonly Change[]; read: Read }>();

/** How long `changed` waits for the readers, ms; a slower one goes on without it. */
const patience = 5000;

/** Has `read` look anew each time that one of these may have changed. */
export function onChange(changes: readonly Change[], read: Read) {
  const reader = { changes, read };
  readers.add(reader);
  return () => void readers.delete(reader);
}

/**
 * Says that this may have changed; `send` does so for every call that writes. Ends when everything that shows it was
 * read anew.
 */
export async function changed(what: Change) {
  const wanted = [...readers].filter(({ changes }) => changes.includes(what));
  if (!wanted.length) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  await Promise.race([
    Promise.allSettled(wanted.map(async ({ read }) => read())),
    new Promise((resolve) => (timer = setTimeout(resolve, patience))),
  ]);
  clearTimeout(timer);
}
