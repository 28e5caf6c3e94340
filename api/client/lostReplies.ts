import type { Outcome } from './call';

type Read = () => unknown;
const readers = new Set<{ outcomes: readonly Outcome[]; read: Read }>();

/** How long the user waits for it, ms; a slower look reaches the screen later. */
const patience = 5000;

/** Has `read` look anew at what a call of these outcomes may have changed, each time that its answer got lost. */
export function afterLostReply(outcomes: readonly Outcome[], read: Read) {
  const reader = { outcomes, read };
  readers.add(reader);
  return () => void readers.delete(reader);
}

/** Ends when everything that shows the outcome was read. */
export async function lookAnew(outcome: Outcome) {
  const wanted = [...readers].filter(({ outcomes }) => outcomes.includes(outcome));
  if (!wanted.length) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  await Promise.race([
    Promise.allSettled(wanted.map(async ({ read }) => read())),
    new Promise((resolve) => (timer = setTimeout(resolve, patience))),
  ]);
  clearTimeout(timer);
}
