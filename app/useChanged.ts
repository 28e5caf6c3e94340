import { useEffect, useEffectEvent } from 'react';
import { onChange, type Change } from '@/api/client/changes';
import { atEachReturn } from './useReturn';

/**
 * What `useLoaded` does for the changes that it is given, for the few things that are read in another way: `read` is
 * called after each call that changes one of them, whatever came of it, and when the app comes back, since others change
 * it, too.
 */
export function useChanged(changes: readonly Change[], read: (isOutdated?: true) => unknown) {
  const call = useEffectEvent(read);
  const key = changes.join();
  useEffect(() => {
    if (!key) return;
    const ends = [onChange(key.split(',') as Change[], () => call(true)), atEachReturn(() => call())];
    return () => ends.forEach((end) => end());
  }, [key]);
}
