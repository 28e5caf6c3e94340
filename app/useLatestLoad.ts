import { useEffect, useState } from 'react';
import { load } from './load';

/**
 * Gives `load` for what a tap starts: the next tap, or the end of the screen, stops the one before. So does a change of
 * `typed`: what is typed while a slow answer is on its way is never written over by it.
 */
export function useLatestLoad(typed?: string) {
  const [latest] = useState(() => {
    let stop = () => {};
    return {
      stop: () => stop(),
      start(run: Parameters<typeof load>[0]) {
        stop();
        stop = load(run);
      },
    };
  });
  useEffect(() => latest.stop, [latest, typed]);
  return latest.start;
}
