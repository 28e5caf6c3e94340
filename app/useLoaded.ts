import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { load, type WhileWanted } from './load';
import { Refusal } from './reply';
import { loadFailure } from './showRequestError';

interface Held<Value> {
  subject?: string;
  value?: Value;
}

/** How far the load for a subject is; `failure` is what to tell the user. */
export type LoadPhase = { subject?: string; is: 'loading' | 'done' | 'failed'; failure?: string };

/**
 * Asks when the screen opens and whenever `subject`, compared by its content, has changed; an undefined one asks
 * nothing. To ask at each return to the screen, give one only while `useIsFocused()`. What was loaded belongs to its
 * subject: it stays while that is asked for again, and is never given for another one.
 *
 * There is no query library behind this: screens ask anew at each opening and share data through the stores, so its
 * cache would never be used.
 */
export function useLoaded<Subject, Value>(
  subject: Subject | undefined,
  /** `whileWanted` is for the steps of a longer load, which ends there once nobody waits for it. */
  ask: (subject: Subject, whileWanted: WhileWanted) => Promise<Value>,
  /** Where the screen tells a failure otherwise than by `<Loading failure>`. */
  onFail?: (error: unknown) => void,
) {
  const key = subject === undefined ? undefined : JSON.stringify(subject);
  const [held, setHeld] = useState<Held<Value>>({});
  const [phase, setPhase] = useState<LoadPhase>({ is: 'loading' });
  const [attempt, setAttempt] = useState<{ isOutdated?: true; onEnd?: () => void }>({});
  const start = useEffectEvent((whileWanted: WhileWanted) =>
    whileWanted(ask(subject as Subject, whileWanted)),
  );
  const tell = useEffectEvent((error: unknown) => onFail?.(error));

  useEffect(() => {
    if (key === undefined) return attempt.onEnd?.();
    return load(async (whileWanted) => {
      setPhase({ subject: key, is: 'loading' });
      try {
        const value = await start(whileWanted);
        setHeld({ subject: key, value });
        setPhase({ subject: key, is: 'done' });
      } catch (error) {
        if (attempt.isOutdated || error instanceof Refusal) setHeld({});
        setPhase({ subject: key, is: 'failed', failure: loadFailure(error) });
        tell(error);
        throw error;
      } finally {
        attempt.onEnd?.();
      }
    });
  }, [key, attempt]);

  /**
   * Asks again; the promise keeps until that has ended, well or not. What is held is shown meanwhile, and also when that
   * fails, unless it is known to be outdated or the server refuses it.
   */
  const reload = useCallback(
    (isOutdated?: true) => new Promise<void>((onEnd) => setAttempt({ isOutdated, onEnd })),
    [],
  );
  const isCurrent = (subject?: string) => key === undefined || subject === key;
  return {
    value: isCurrent(held.subject) ? held.value : undefined,
    isLoading: key !== undefined && (phase.subject !== key || phase.is === 'loading'),
    /** Why it failed, in the server's words where it gave any */
    failure: isCurrent(phase.subject) ? phase.failure : undefined,
    reload,
  };
}
