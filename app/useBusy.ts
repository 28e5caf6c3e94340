import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useState } from 'react';
import { oneAtATime } from './oneAtATime';
import { showRequestError } from './showRequestError';

/**
 * Whether the screen is sending, and the way to send: one task at a time, a further tap does nothing.
 * The busy state ends however the task does, and a request that fails tells the user.
 *
 * The task is what holds wherever the user is: the outcome and what the stores keep of it. What leads on, such as the
 * way to the next screen, is `whenStillHere`: whoever has left this one meanwhile stays where they are.
 */
export function useBusy() {
  const [isBusy, setBusy] = useState(false);
  const [runAlone] = useState(oneAtATime);
  const navigation = useContext(NavigationContext);

  const run = useCallback(
    <Result>(task: () => Promise<Result>, whenStillHere?: (result: Result) => unknown) =>
      runAlone(async () => {
        setBusy(true);
        try {
          const result = await task();
          if (whenStillHere && navigation && !navigation.isFocused()) {
            const stop = navigation.addListener('focus', () => {
              stop();
              void whenStillHere(result);
            });
          } else await whenStillHere?.(result);
        } catch (error) {
          showRequestError(error);
        } finally {
          setBusy(false);
        }
      }),
    [runAlone, navigation],
  );
  return [isBusy, run] as const;
}
