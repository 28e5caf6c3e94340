import { useEffect } from 'react';
import { useLoaded } from './useLoaded';

/** How long until what failed to load is asked for again, ms */
const pause = 10_000;

/**
 * `useLoaded` for what other things can't do without, such as the list behind a card or a form: a failed load is asked
 * for again after a pause, until it is there. Nobody is left at a dead end that only a new start of the app would open.
 */
export function useNeeded<Subject, Value>(...load: Parameters<typeof useLoaded<Subject, Value>>) {
  const loaded = useLoaded(...load);
  const { failure, reload } = loaded;
  useEffect(() => {
    if (!failure) return;
    const timer = setTimeout(reload, pause);
    return () => clearTimeout(timer);
  }, [failure, reload]);
  return loaded;
}
