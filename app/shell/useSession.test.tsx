import { act, renderHook, waitFor } from '@testing-library/react';
import { Platform } from 'react-native';
import type { CurrentUser } from '@/api/rails/users';
import { session } from '@/app/session/session';
import { AuthProvider, useAuth, type AuthAction } from '@/app/stores/auth';
import { restartApp } from '@/platform/device';
import { kv } from '@/platform/kv';
import { secret } from '@/platform/secret';
import { restoreSession } from './restoreSession';
import { useSession } from './useSession';

jest.mock('@/platform/device', () => ({ ...jest.requireActual('@/platform/device'), restartApp: jest.fn() }));

async function openSession(
  whileOpen?: (send: (action: AuthAction) => void) => Promise<unknown>,
  whileStarting?: () => Promise<unknown>,
) {
  const start = await restoreSession();
  await whileStarting?.();
  const { result, unmount } = renderHook(
    () => {
      useSession();
      return useAuth();
    },
    { wrapper: ({ children }) => <AuthProvider start={start}>{children}</AuthProvider> },
  );
  await session.read();
  await whileOpen?.(result.current.dispatch);
  unmount();
  return result.current.state;
}

const held = {
  initialized: true,
  token: 't',
  patientId: 3,
  authId: '7',
  fromAuthFlow: true,
  flagAuthIsProcessing: true,
};

test.each([
  [
    'a session, whose sign-in ended with the app,',
    JSON.stringify(held),
    { ...held, fromAuthFlow: false, flagAuthIsProcessing: false, flagNeedDisplayNotificationScreen: false },
  ],
  ['a session without its patient', '{"token":"t"}', { initialized: true, fromAuthFlow: false }],
  ['an unreadable entry', '{', { initialized: true, fromAuthFlow: false }],
  ['nothing', null, { initialized: true, fromAuthFlow: false }],
])('starts with %s on the device, which is never overwritten before it is read', async (_, stored, state) => {
  await kv.clear();
  if (stored) await kv.set('auth', stored);
  const save = jest.spyOn(kv, 'set');
  expect(await openSession()).toEqual(state);
  const saved = save.mock.calls.map(([, entry]) => JSON.parse(entry));
  expect(saved).toEqual('token' in state ? [] : [state]);
  expect(restartApp).not.toHaveBeenCalled();
  save.mockRestore();
});

test('a log-out in another tab while this one starts is not saved over', async () => {
  await kv.set('auth', JSON.stringify(held));
  const signedOut = '{"initialized":true}';
  await openSession(
    () => waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1)),
    () => kv.set('auth', signedOut),
  );
  expect(await kv.get('auth')).toBe(signedOut);
  jest.mocked(restartApp).mockClear();
});

test("the user's record is not saved over a log-out that this tab hasn't heard of yet", async () => {
  await kv.set('auth', JSON.stringify(held));
  await openSession(async (send) => {
    await kv.clear();
    act(() => send({ type: 'UPDATE_USER', currentUser: {} as CurrentUser }));
    await session.read();
    expect(await kv.get('auth')).toBeNull();
  });
});

test('on phones the tokens move into the secure store, and go with the session', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let tokens: string | null = null;
  jest.spyOn(secret, 'get').mockImplementation(async () => tokens);
  jest.spyOn(secret, 'set').mockImplementation(async (_, value) => void (tokens = value));
  jest.spyOn(secret, 'remove').mockImplementation(async () => void (tokens = null));
  await kv.set('auth', JSON.stringify(held));

  await openSession();
  expect(await kv.get('auth')).not.toContain('token');
  expect((await openSession()).token).toBe('t');

  await session.save({ initialized: true, fromAuthFlow: false });
  expect(tokens).toBeNull();
});

test('a page that the back button brings back ends an account that was left meanwhile', async () => {
  await kv.set('auth', JSON.stringify(held));
  const show = () => window.dispatchEvent(Object.assign(new Event('pageshow'), { persisted: true }));
  await openSession(async (send) => {
    show();
    await session.read();
    expect(restartApp).not.toHaveBeenCalled();

    await kv.clear();
    show();
    await waitFor(() => expect(restartApp).toHaveBeenCalledTimes(1));

    // The new page takes long, and a reply for the account comes before it.
    act(() => send({ type: 'UPDATE_USER', currentUser: {} as CurrentUser }));
    await session.read();
    expect(await kv.get('auth')).toBeNull();
  });
});
