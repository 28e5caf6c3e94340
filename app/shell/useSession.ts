import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';
import { session } from '@/app/session/session';
import { useAuth } from '@/app/stores/auth';
import { resetStores } from '@/app/stores/createStore';
import { giveUpUnsaved } from '@/app/unsaved';
import { restartApp } from '@/platform/device';
import { onOtherTab } from '@/platform/otherTabs';

/** Keeps the device's copy of the session current, and follows what another tab does with it. */
export function useSession() {
  const { state } = useAuth();
  const isOver = useRef(false);
  const restored = useRef(state);

  // A log-out or another account holds for every tab, and what this one shows must not be saved over it: the new page
  // may take long to come.
  const compare = useEffectEvent(async () => {
    const stored = await session.read().catch(() => null);
    if (stored?.token === state.token) return;
    isOver.current = true;
    giveUpUnsaved();
    resetStores();
    await restartApp();
  });

  useEffect(() => {
    // Another tab may have ended it while this one started: saved again, it would go on in both.
    const isStored = Platform.OS === 'web' && state.token && state === restored.current;
    if (!isOver.current && !isStored) session.save(state).catch(() => {});
  }, [state]);

  useEffect(() => {
    // For what another tab did meanwhile
    if (Platform.OS === 'web') void compare();
    return onOtherTab(() => void compare());
  }, []);
}
