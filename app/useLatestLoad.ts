import { useEffect, useState } from 'react';
import { load } from './load';

/** Gives `load` for what a tap starts: the next tap, or the end of the screen, stops the one before. */
export function useLatestLoad() {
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
  useEffect(() => latest.stop, [latest]);
  return latest.start;
}
