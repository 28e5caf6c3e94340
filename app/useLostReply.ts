import { useEffect, useEffectEvent } from 'react';
import type { Outcome } from '@/api/client/call';
import { afterLostReply } from '@/api/client/lostReplies';

/** For what shows the outcome of a call that is sent once: when no answer came, it is read anew before the user is told. */
export function useLostReply(outcomes: readonly Outcome[], read: () => unknown) {
  const onLost = useEffectEvent(read);
  const key = outcomes.join();
  useEffect(() => afterLostReply(key.split(',') as Outcome[], () => onLost()), [key]);
}
