import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { load, type WhileWanted } from './load';

interface Held<Value> {
  subject?: string;
  value?: Value;
}

/**
 * Asks when the screen opens and whenever `subject`, compared by its content, has changed; an undefined one asks
 * nothing. To ask at each return to the screen, give one only while `useIsFocused()`. What was loaded stays until the
 * next load has ended: after a failure only if it was for the same subject.
 *
 * There is no query library behind this: screens ask anew at each opening and share data through the stores, so its
 * cache would never be used.
 */
export function useLoaded<Subject, Value>(
  subject: Subject | undefined,
  /** `whileWanted` is for the steps of a longer load, which ends there once nobody waits for it. */
  ask: (subject: Subject, whileWanted: WhileWanted) => Promise<Value>,
  /** Where the screen tells a failure otherwise than by `<Loading hasFailed>`. */
  onFail?: (error: unknown) => void,
) {
  const key = subject === undefined ? undefined : JSON.stringify(subject);
  const [held, setHeld] = useState<Held<Value>>({});
  const [phase, setPhase] = useState<'loading' | 'failed' | 'done'>('loading');
  const [attempt, setAttempt] = useState({});
  const start = useEffectEvent((whileWanted: WhileWanted) =>
    whileWanted(ask(subject as Subject, whileWanted)),
  );
  const tell = useEffectEvent((error: unknown) => onFail?.(error));

  useEffect(() => {
    if (key === undefined) return;
    return load(async (whileWanted) => {
      setPhase('loading');
      try {
        const value = await start(whileWanted);
        setHeld({ subject: key, value });
        setPhase('done');
      } catch (error) {
        setHeld((before) => (before.subject === key ? before : {}));
        setPhase('failed');
        tell(error);
        throw error;
      }
    });
  }, [key, attempt]);

  const reload = useCallback(() => setAttempt({}), []);
  return {
    value: held.value,
    isLoading: key !== undefined && phase === 'loading',
    hasFailed: phase === 'failed',
    reload,
  };
}
