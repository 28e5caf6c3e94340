import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef, useState, type ContextType } from 'react';
import { Unanswered } from '@/api/client/Unanswered';
import { HttpError } from '@/platform/http';
import { oneAtATime } from './oneAtATime';
import { wasAnswered } from './reply';
import type { RouteTarget } from './routes';
import { showRequestError } from './showRequestError';
import { leaveSettled } from './useUnsavedQuestion';

/**
 * Whether the screen is sending, and the way to send: one task at a time, a further tap does nothing.
 * The busy state ends however the task does, and a request that fails tells the user.
 *
 * The task is what holds wherever the user is: the outcome and what the stores keep of it. What leads on, such as the
 * way to the next screen, is `whenStillHere`: where another screen covers this one, it waits until this one is in sight
 * again, and this one is busy until then. Whoever has closed it stays where they are.
 *
 * `seenAt` is where the outcome stands: whoever gets no answer is offered a look there. From then on the third value is
 * true: nobody knows what became of what was sent.
 */
export function useBusy(seenAt?: RouteTarget) {
  const [isBusy, setBusy] = useState(false);
  const [isUnknown, setUnknown] = useState(false);
  /** An earlier task that may have been carried out */
  const lost = useRef<Unanswered>(undefined);
  const [runAlone] = useState(oneAtATime);
  const navigation = useContext(NavigationContext);

  const run = <Result>(task: () => Promise<Result>, whenStillHere?: (result: Result) => unknown) =>
    runAlone(async () => {
      setBusy(true);
      try {
        const result = await task();
        lost.current = undefined;
        if (!whenStillHere) return;
        if (navigation && !navigation.isFocused()) await nextFocus(navigation);
        await leaveSettled(() => whenStillHere(result));
      } catch (error) {
        const isRead = error instanceof HttpError && error.method === 'GET';
        if (!wasAnswered(error) && !isRead) setUnknown(true);
        // A further code does no harm, and may be meant for a number that was corrected.
        if (error instanceof Unanswered && error.outcome !== 'code') lost.current = error;
        // Whoever tries again without a network would be told to repeat what may have been done.
        const isUnanswered = error instanceof HttpError && !error.isAnswered;
        showRequestError((isUnanswered && lost.current) || error, seenAt);
      } finally {
        setBusy(false);
      }
    });
  return [isBusy, run, isUnknown] as const;
}

type Navigation = NonNullable<ContextType<typeof NavigationContext>>;

const nextFocus = (navigation: Navigation) =>
  new Promise<void>((resolve) => {
    const stop = navigation.addListener('focus', () => {
      stop();
      resolve();
    });
  });
