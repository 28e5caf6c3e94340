import { useEffect, useRef } from 'react';
import { useLoaded } from './useLoaded';

/** How long until what failed to load is asked for again, ms; twice as long each time: a server in trouble is asked by all. */
const firstPause = 10_000;
const longestPause = 80_000;

/**
 * `useLoaded` for what other things can't do without, such as the list behind a card or a form: a failed load is asked
 * for again after a pause, until it is there. Nobody is left at a dead end that only a new start of the app would open.
 */
export function useNeeded<Subject, Value>(...load: Parameters<typeof useLoaded<Subject, Value>>) {
  const loaded = useLoaded(...load);
  const { isLoading, failure, reload } = loaded;
  const pause = useRef(firstPause);
  useEffect(() => {
    if (isLoading) return;
    if (!failure) {
      pause.current = firstPause;
      return;
    }
    const timer = setTimeout(reload, pause.current);
    pause.current = Math.min(2 * pause.current, longestPause);
    return () => clearTimeout(timer);
  }, [isLoading, failure, reload]);
  return loaded;
}
