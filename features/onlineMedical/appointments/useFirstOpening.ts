import { useEffect, useEffectEvent } from 'react';
import { load } from '@/app/load';
import { wait } from '@/app/wait';
import { kv } from '@/platform/kv';

/** Calls back a second after an appointment was opened for the first time on this device; the id is 0 until it is there. */
export function useFirstOpening(appointmentId: number, isWanted: boolean, onFirst: () => void) {
  const tell = useEffectEvent(onFirst);
  useEffect(() => {
    if (!isWanted) return;
    return load(async (whileWanted) => {
      const key = `FIRST_OPEN_INTENTION_${appointmentId}`;
      if (await whileWanted(kv.get(key))) return;
      await whileWanted(kv.set(key, 'true'));
      await whileWanted(wait(1000));
      tell();
    });
  }, [appointmentId, isWanted]);
}
