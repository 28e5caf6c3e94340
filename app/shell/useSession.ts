import { useEffect, useEffectEvent } from 'react';
import { session } from '@/app/session/session';
import { useAuth, type AuthAction, type AuthState } from '@/app/stores/auth';
import { restartApp } from '@/platform/device';
import { nativePreference } from '@/platform/nativePreference';
import { onOtherTab } from '@/platform/otherTabs';

/** Opens the session that the device holds, and keeps the stored copy current from then on. */
export function useSession() {
  const { state, dispatch } = useAuth();

  useEffect(() => {
    void restore().then(dispatch);
  }, [dispatch]);

  // A log-out or another account holds for every tab, and what this one shows must not be saved over it.
  const compare = useEffectEvent(async () => {
    const stored = await session.read().catch(() => null);
    if (state.initialized && stored?.token !== state.token) await restartApp();
  });
  useEffect(() => onOtherTab(() => void compare()), []);

  useEffect(() => {
    // Before the restore has ended, saving would overwrite the very session that it reads.
    if (state.initialized) session.save(state).catch(() => {});
  }, [state]);
}

async function restore(): Promise<AuthAction> {
  try {
    const held = (await session.read()) ?? (await sessionOfEarlierInstall());
    if (held.token && held.patientId) return { ...held, type: 'LOG_IN', fromAuthFlow: false };
  } catch {
    // A session that can't be read has ended.
  }
  return { type: 'LOG_OUT' };
}

async function sessionOfEarlierInstall(): Promise<Partial<AuthState>> {
  const token = await nativePreference('X-USER-TOKEN');
  if (!token) return {};
  // Few devices hold such a token: the others need not load this server's client to start.
  const { tavroApi } = await import('@/api/aiPlatform');
  const { data } = await tavroApi.auth.authPatientGetAuth(token);
  return { token, patientId: data.patient_id, authId: data.auth_id };
}
