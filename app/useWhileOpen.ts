import { useCallback, useEffect, useRef } from 'react';
import { wantedCalls, type WhileWanted } from './load';

/**
 * For what a tap sends: once the screen has been left, the reply opens, stores and tells nothing more. Not for
 * money and bookings, whose outcome is told wherever the user is.
 */
export function useWhileOpen(): WhileWanted {
  const calls = useRef<ReturnType<typeof wantedCalls>>(undefined);
  useEffect(() => {
    const opened = wantedCalls();
    calls.current = opened;
    return opened.stop;
  }, []);
  return useCallback((call) => calls.current!.whileWanted(call), []);
}
