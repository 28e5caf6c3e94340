import { useEffect, useEffectEvent, useRef } from 'react';
import { load } from '@/app/load';
import { wait } from '@/app/wait';
import { kv } from '@/platform/kv';

/**
 * Calls back a second after an appointment was opened for the first time on this device, and once at most: the id is
 * 0 until the appointment is there, which may take longer than that second.
 */
export function useFirstOpening(appointmentId: number, isWanted: boolean, onFirst: () => void) {
  const hasTold = useRef(false);
  const tell = useEffectEvent(() => {
    if (!hasTold.current) onFirst();
    hasTold.current = true;
  });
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
