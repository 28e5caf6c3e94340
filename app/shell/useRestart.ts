import { useState } from 'react';
import { restartApp } from '@/platform/device';

/** Restarts the app; `restarting` is true until it does, or until that has failed. */
export function useRestart() {
  const [restarting, setRestarting] = useState(false);

  async function restart() {
    setRestarting(true);
    try {
      await restartApp();
    } catch (error) {
      console.warn(error);
    }
    setRestarting(false);
  }

  return { restarting, restart };
}
