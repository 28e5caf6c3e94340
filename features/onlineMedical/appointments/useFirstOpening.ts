import { useEffect, useEffectEvent } from 'react';
import { load } from '@/app/load';
import { kv } from '@/platform/kv';
import { wait } from '@/platform/wait';

/**
 * Calls back a second after an appointment was opened for the first time on this device, or once nothing else has been
 * open for that second.
 */
export function useFirstOpening(appointmentId: number | undefined, isWanted: boolean, onFirst: () => void) {
  const tell = useEffectEvent(onFirst);
  useEffect(() => {
    if (!appointmentId || !isWanted) return;
    return load(async (whileWanted) => {
      const key = `FIRST_OPEN_INTENTION_${appointmentId}`;
      if (await whileWanted(kv.get(key))) return;
      await whileWanted(wait(1000));
      await whileWanted(kv.set(key, 'true'));
      tell();
    });
  }, [appointmentId, isWanted]);
}
