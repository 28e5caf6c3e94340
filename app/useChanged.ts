import { useEffect, useEffectEvent } from 'react';
import { onChange, type Subject } from '@/api/client/changes';
import { useReturn } from './useReturn';

/**
 * For what shows something that calls change: it is read anew after each of them, whatever came of it, and when the app
 * comes back, since others change it, too. `read` is mostly the `reload` of a load, which hears what is outdated.
 */
export function useChanged(subjects: readonly Subject[], read: (isOutdated?: true) => unknown) {
  const onChanged = useEffectEvent(() => read(true));
  const key = subjects.join();
  useEffect(() => onChange(key.split(',') as Subject[], () => onChanged()), [key]);
  useReturn(() => read());
}
