import { useCallback, useState } from 'react';
import { load, type WhileWanted } from './load';

/** A load that the user can start again: `reload` is made for an effect, `hasFailed` tells how the last try went. */
export function useReload(run: (whileWanted: WhileWanted) => Promise<void>) {
  const [hasFailed, setFailed] = useState(false);
  const reload = useCallback(
    () =>
      load(async (whileWanted) => {
        setFailed(false);
        try {
          await run(whileWanted);
        } catch (error) {
          setFailed(true);
          throw error;
        }
      }),
    [run],
  );
  return { hasFailed, reload };
}
