import { Platform } from 'react-native';
import type { AuthState } from '@/app/stores/auth';
import { kv } from '@/platform/kv';
import { push } from '@/platform/push';
import { secret } from '@/platform/secret';
import { forgetTraces } from '@/platform/traces';

const sessionKey = 'auth';
const tokensKey = 'session';

let lastCall: Promise<unknown> = Promise.resolve();

/** One call after the other: on phones a session consists of two entries that belong together. */
function inTurn<Result>(call: () => Promise<Result>): Promise<Result> {
  const result = lastCall.then(call);
  lastCall = result.catch(() => {});
  return result;
}

/**
 * What the device stores of the session. On phones its tokens lie in the system's secure store and the
 * rest under "auth"; a browser has no such store and keeps all of it there.
 */
export const session = {
  /** The session as it was saved last; null when none ever was. */
  read: () =>
    inTurn(async (): Promise<Partial<AuthState> | null> => {
      const stored = await kv.get(sessionKey);
      if (stored === null) return null;
      const state = JSON.parse(stored) as Partial<AuthState>;
      // Earlier versions of the app kept the tokens here; the next save moves them.
      if (Platform.OS === 'web' || state.token) return state;
      return attachTokens(state, await secret.get(tokensKey));
    }),

  save: (state: AuthState) =>
    inTurn(async () => {
      if (Platform.OS === 'web') return kv.set(sessionKey, JSON.stringify(state));
      const { tokens, rest } = detachTokens(state);
      // Whatever becomes of the tokens, an ended session must not stay stored.
      await (tokens ? secret.set(tokensKey, tokens) : secret.remove(tokensKey)).catch(() => {});
      await kv.set(sessionKey, JSON.stringify(rest));
    }),

  /** Whether somebody is signed in, for what also runs without a screen and on a locked phone. */
  isHeld: () =>
    inTurn(async () => {
      const stored = JSON.parse((await kv.get(sessionKey)) ?? '{}') as Partial<AuthState>;
      return stored.patientId !== undefined;
    }),

  /** Clears all that the app stores and shows on the device, the session with it. */
  clearDevice: () =>
    inTurn(async () => {
      // The server may be out of reach, and go on sending messages.
      await push.unregister().catch(() => {});
      await push.dismissAll().catch(() => {});
      await forgetTraces().catch(() => {});
      await secret.remove(tokensKey).catch(() => {});
      // Reports of purchases that wait in the store stay: without them the next log-in would credit the points again.
      await kv.clear('reportedPurchase');
    }),
};

type Tokens = Pick<AuthState, 'token'> & { authentication_token?: string };

function detachTokens({ token, currentUser, ...rest }: AuthState) {
  if (!token) return { tokens: null, rest: { ...rest, currentUser } };
  const { authentication_token, ...user } = currentUser ?? {};
  return {
    tokens: JSON.stringify({ token, authentication_token }),
    rest: { ...rest, currentUser: currentUser && user },
  };
}

function attachTokens(state: Partial<AuthState>, tokens: string | null): Partial<AuthState> {
  if (!tokens) return state;
  const { token, authentication_token } = JSON.parse(tokens) as Tokens;
  return {
    ...state,
    token,
    currentUser: state.currentUser && { ...state.currentUser, authentication_token },
  };
}
