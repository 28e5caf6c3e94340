import { act, renderHook } from '@testing-library/react';
import { tavroRailsApi } from '@/api/rails';
import { AuthProvider, useAuth } from '@/app/stores/auth';
import { localService } from '@/service/localService';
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
