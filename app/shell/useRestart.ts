import { useState } from 'react';
import { restartApp } from '@/platform/device';
import { push } from '@/platform/push';

/** Restarts the app after a start that failed; `restarting` is true until it does, or until that has failed. */
export function useRestart() {
  const [restarting, setRestarting] = useState(false);

  async function restart() {
    setRestarting(true);
    try {
      await push.keepTap().catch((error) => console.warn(error));
      await restartApp();
    } catch (error) {
      console.warn(error);
    }
    setRestarting(false);
  }

  return { restarting, restart };
}
