import { session } from '@/app/session/session';
import { authReducer, initialAuthState, type AuthState } from '@/app/stores/auth';
import { nativePreference } from '@/platform/nativePreference';

/** The steps after a sign-in stand in the running app alone: nothing would ever end them after a restart. */
const noStepOpen = {
  fromAuthFlow: false,
  flagAuthIsProcessing: false,
  flagNeedDisplayNotificationScreen: false,
};

/** The session that the device holds, as the app starts with it. */
export async function restoreSession(): Promise<AuthState> {
  try {
    const held = (await session.read()) ?? (await sessionOfEarlierInstall());
    if (held.token && held.patientId) {
      return authReducer(initialAuthState, { ...held, ...noStepOpen, type: 'LOG_IN' });
    }
  } catch {
    // A session that can't be read has ended.
  }
  return authReducer(initialAuthState, { type: 'LOG_OUT' });
}

async function sessionOfEarlierInstall(): Promise<Partial<AuthState>> {
  const token = await nativePreference('X-USER-TOKEN');
  if (!token) return {};
  // Few devices hold such a token: the others need not load this server's client to start.
  const { tavroApi } = await import('@/api/aiPlatform');
  const { data } = await tavroApi.auth.authPatientGetAuth(token);
  return { token, patientId: data.patient_id, authId: data.auth_id };
}
