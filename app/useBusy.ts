import { useCallback, useState } from 'react';
import { oneAtATime } from './oneAtATime';
import { showRequestError } from './showRequestError';

/**
 * Whether the screen is sending, and the way to send: one task at a time, a further tap does nothing.
 * The busy state ends however the task does, and a request that fails tells the user.
 */
export function useBusy() {
  const [isBusy, setBusy] = useState(false);
  const [runAlone] = useState(oneAtATime);

  const run = useCallback(
    (task: () => Promise<unknown>) =>
      runAlone(async () => {
        setBusy(true);
        try {
          await task();
        } catch (error) {
          showRequestError(error);
        } finally {
          setBusy(false);
        }
      }),
    [runAlone],
  );
  return [isBusy, run] as const;
}
