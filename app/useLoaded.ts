import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Change } from '@/api/client/changes';
import { load, type WhileWanted } from './load';
import { Refusal } from './reply';
import { loadFailure } from './showRequestError';
import { useChanged } from './useChanged';

interface Held<Value> {
  subject?: string;
  value?: Value;
  /** It has been changed since. */
  isOutdated?: true;
}

/** How long until what failed to load is asked for again, ms; twice as long each time, to spare a server in trouble. */
const firstPause = 10_000;
const longestPause = 80_000;

/**
 * Asks when the screen opens and whenever `subject`, compared by its content, has changed; an undefined one asks
 * nothing. To ask at each return to the screen, give one only while `useIsFocused()`. What was loaded is never given for
 * another subject. It stays while its own is asked for again, which goes on until that succeeds.
 *
 * There is no query library behind this: screens ask anew at each opening and share data through the stores, so its
 * cache would never be used.
 */
export function useLoaded<Subject, Value>(
  subject: Subject | undefined,
  /**
   * What calls change in it, named as they do by `once` and `repeats`: it is read anew after each of them, and when the
   * app comes back, since others change it, too. None for what holds as long as it is shown, such as a form's questions.
   */
  changes: readonly Change[],
  /** `whileWanted` is for the steps of a longer load: it ends there once nobody waits for it; `held` is the last value. */
  ask: (subject: Subject, whileWanted: WhileWanted, held?: Value) => Promise<Value>,
  /** Where the screen tells a failure otherwise than by `<Loading failure>`. */
  onFail?: (error: unknown) => void,
  /** Also asks again where nothing is shown yet: see `useNeeded`. */
  isNeeded = false,
) {
  const key = subject === undefined ? undefined : JSON.stringify(subject);
  const [held, setHeld] = useState<Held<Value>>({});
  /** What came of the last load; none while one is on its way. `failure` is what to tell the user. */
  const [outcome, setOutcome] = useState<{ subject: string; failure?: string }>();
  const [attempt, setAttempt] = useState(0);
  const waiting = useRef<(() => void)[]>([]);
  const isCurrent = (subject?: string) => key === undefined || subject === key;
  const value = isCurrent(held.subject) ? held.value : undefined;
  const start = useEffectEvent((whileWanted: WhileWanted) =>
    whileWanted(ask(subject as Subject, whileWanted, value)),
  );
  const tell = useEffectEvent((error: unknown) => onFail?.(error));

  useEffect(() => {
    const end = () => waiting.current.splice(0).forEach((go) => go());
    if (key === undefined) return end();
    return load(async (whileWanted) => {
      setOutcome(undefined);
      try {
        const value = await start(whileWanted);
        setHeld({ subject: key, value });
        setOutcome({ subject: key });
      } catch (error) {
        const isRefused = error instanceof Refusal && !error.isPartial;
        setHeld((before) => (before.isOutdated || isRefused ? {} : before));
        setOutcome({ subject: key, failure: loadFailure(error) });
        tell(error);
        throw error;
      } finally {
        end();
      }
    });
  }, [key, attempt]);

  /**
   * Asks again; the promise keeps until that has ended, well or not. What is held is shown meanwhile, and also when that
   * fails, unless it is known to be outdated or the server refuses it.
   */
  const reload = useCallback((isOutdated?: true) => {
    if (isOutdated) setHeld((before) => ({ ...before, isOutdated }));
    setAttempt((before) => before + 1);
    return new Promise<void>((go) => waiting.current.push(go));
  }, []);
  useChanged(changes, reload);
  const isLoading = key !== undefined && outcome?.subject !== key;
  const failure = isCurrent(outcome?.subject) ? outcome?.failure : undefined;

  // Whoever sees the former value isn't told that it could not be read anew, such as on a phone that woke before its
  // network.
  const asksAgain = isNeeded || (value !== undefined && !onFail);
  const pause = useRef(firstPause);
  useEffect(() => {
    if (isLoading) return;
    if (!failure) {
      pause.current = firstPause;
      return;
    }
    if (!asksAgain) return;
    const timer = setTimeout(reload, pause.current);
    pause.current = Math.min(2 * pause.current, longestPause);
    return () => clearTimeout(timer);
  }, [isLoading, failure, asksAgain, reload]);
  return {
    value,
    /** The same until it has been changed: for lists that would offer again what is done, or say that there is nothing. */
    latest: held.isOutdated ? undefined : value,
    isLoading,
    /** Why it failed, in the server's words where it gave any */
    failure,
    reload,
  };
}
