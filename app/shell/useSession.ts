import { useEffect, useEffectEvent, useRef } from 'react';
import { Platform } from 'react-native';
import { session } from '@/app/session/session';
import { useAuth, type AuthState } from '@/app/stores/auth';
import { resetStores } from '@/app/stores/createStore';
import { giveUpUnsaved } from '@/app/unsaved';
import { restartApp } from '@/platform/device';
import { onOtherTab } from '@/platform/otherTabs';

/** Whom a start would sign in */
const holderOf = (state: Partial<AuthState> | null) =>
  state?.token && state.patientId ? state.token : undefined;

/** Keeps the device's copy of the session current, and follows what another tab does with it. */
export function useSession() {
  const { state } = useAuth();
  const isOver = useRef(false);
  const stored = useRef<string>(undefined);

  // A log-out or another account holds for every tab, and what this one shows must not be saved over it: the new page
  // may take long to come.
  const compare = useEffectEvent(async () => {
    const latest = await session.read().catch(() => null);
    if (holderOf(latest) === holderOf(state)) return;
    isOver.current = true;
    giveUpUnsaved();
    resetStores();
    await restartApp();
  });

  useEffect(() => {
    // Another tab may have left the account a moment ago: saved again, it would go on in both. So a restored session is
    // not saved for itself, nor for the user's record, which each start loads anew.
    const lasting = JSON.stringify({ ...state, currentUser: undefined });
    const isStored = Platform.OS === 'web' && state.token && lasting === (stored.current ?? lasting);
    stored.current = lasting;
    if (!isOver.current && !isStored) session.save(state).catch(() => {});
  }, [state]);

  useEffect(() => {
    // For what another tab did meanwhile
    if (Platform.OS === 'web') void compare();
    return onOtherTab(() => void compare());
  }, []);
}
