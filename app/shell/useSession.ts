import { useEffect, useEffectEvent } from 'react';
import { session } from '@/app/session/session';
import { useAuth } from '@/app/stores/auth';
import { giveUpUnsaved } from '@/app/unsaved';
import { restartApp } from '@/platform/device';
import { onOtherTab } from '@/platform/otherTabs';

/** Keeps the device's copy of the session current, and follows what another tab does with it. */
export function useSession() {
  const { state } = useAuth();

  // A log-out or another account holds for every tab, and what this one shows must not be saved over it.
  const compare = useEffectEvent(async () => {
    const stored = await session.read().catch(() => null);
    if (stored?.token === state.token) return;
    giveUpUnsaved();
    await restartApp();
  });
  useEffect(() => onOtherTab(() => void compare()), []);

  useEffect(() => {
    session.save(state).catch(() => {});
  }, [state]);
}
