import { act, renderHook } from '@testing-library/react';
import { tavroRailsApi } from '@/api/rails';
import { AuthProvider, useAuth } from '@/app/stores/auth';
import { localService } from '@/service/localService';
import { checkVeltoAccount } from './checkVeltoAccount';
import { useStartSession } from './useStartSession';

const service = localService();

test('a session starts with its user though the membership question fails', async () => {
  await service.fail({ path: '/verify_velto_user' });
  const { data } = await tavroRailsApi.users.signIn({ login: '+819012345678', password: 'Tavro12345' });
  const { user } = data.result!;

  const { result } = renderHook(() => ({ start: useStartSession(), ...useAuth() }), {
    wrapper: AuthProvider,
  });
  await act(() => result.current.start(user, { screenName: 'PasswordScreen' }));
  expect(result.current.state).toMatchObject({
    token: user.authentication_token,
    authId: '1',
    patientId: 101,
    fromAuthFlow: true,
    isVeltoUser: false,
    currentUser: user,
  });
});

test('a member of the partner organisation is taken for one though the first answer is lost', async () => {
  await service.fail({ path: '/verify_velto_user', times: 1, status: 503 });
  await service.fail({ path: '/verify_velto_user', times: 1, status: 200, body: { status: 1 } });
  await expect(checkVeltoAccount('token')).resolves.toBe(true);
});

test('a session that goes on with a new token stays ended once its user has left', async () => {
  const { result } = renderHook(() => ({ start: useStartSession(), ...useAuth() }), {
    wrapper: AuthProvider,
  });
  const renew = (token: string, renews?: string) =>
    act(() => result.current.start({ id: 1, authentication_token: token }, { renews, isVeltoUser: false }));
  await renew('first');
  await renew('second', 'first');
  expect(result.current.state.token).toBe('second');
  act(() => result.current.dispatch({ type: 'LOG_OUT' }));
  await renew('third', 'second');
  expect(result.current.state.token).toBeUndefined();
});
