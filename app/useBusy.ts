import { useCallback, useRef, useState } from 'react';
import { showRequestError } from '@/app/showRequestError';

/**
 * Whether the screen is sending, and the way to send: one task at a time, a further tap does nothing.
 * The busy state ends however the task does, and a request that fails tells the user.
 */
export function useBusy() {
  const [isBusy, setBusy] = useState(false);
  const isRunning = useRef(false);

  const run = useCallback(async (task: () => Promise<unknown>) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    try {
      await task();
    } catch (error) {
      showRequestError(error);
    } finally {
      isRunning.current = false;
      setBusy(false);
    }
  }, []);
  return [isBusy, run] as const;
}
