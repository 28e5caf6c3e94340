import { useLoaded } from './useLoaded';

/**
 * `useLoaded` for what other things can't do without, such as the list behind a card or a form: a failed load is asked
 * for again, until it is there. Nobody is left at a dead end that only a new start of the app would open.
 */
export const useNeeded = <Subject, Value>(
  ...[subject, changes, ask, onFail]: Parameters<typeof useLoaded<Subject, Value>>
) => useLoaded(subject, changes, ask, onFail, true);
