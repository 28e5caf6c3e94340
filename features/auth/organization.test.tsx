import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { navigationRef, openRoute } from '@/app/navigation';
import { AuthProvider, useAuth } from '@/app/stores/auth';
import { AlertHost } from '@/platform/alert';
import { kv } from '@/platform/kv';
import { media } from '@/platform/media';
import { localService } from '@/service/localService';
import { Auth } from './index';

const service = localService();
const Stack = createStackNavigator();

const seen = jest.fn();
function Session() {
  seen(useAuth().state);
  return null;
}

function openSignIn() {
  render(
    <AuthProvider>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Auth" component={Auth} />
        </Stack.Navigator>
      </NavigationContainer>
      <Session />
      <AlertHost />
    </AuthProvider>,
  );
}

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));
const type = (label: string, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name: label }), { target: { value } });
const shows = (name: string) => waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));

test("a company's ID and its password open the session of its shared device", async () => {
  openSignIn();
  act(() => openRoute('Auth/OrganizationIdLogIn'));
  await screen.findByLabelText('会社ID');
  type('会社ID', '09033334444');
  await press('次へ');
  await shows('OrganizationPasswordInput');

  fireEvent.change(await screen.findByLabelText('パスワード'), { target: { value: 'Hikari12345' } });
  await press('ログイン');
  // Nothing but the home follows: no step for notifications or for an organisation.
  const session = { token: expect.any(String), authId: '5', fromAuthFlow: true, isVeltoUser: false };
  const stored = { initialized: true, patientId: expect.any(Number), currentUser: expect.anything() };
  await waitFor(() => expect(seen).toHaveBeenLastCalledWith({ ...session, ...stored }));
});

const code = '3f2a9c14-5b6d-4e7f-8a1b-0c2d3e4f5a6b';
const names = { reserved: true, first_name: '健太', last_name: '佐藤' };

test.each([
  ['no account', 'Organization', code, { reserved: false }],
  ['something else', 'Organization', code.toUpperCase(), names],
  ['an account without a name', 'NameRegistration', ` ${code}\n`, { reserved: true, first_name: '健太' }],
  ['an account without a birthday', 'ProfileRegistration', code, { ...names, gender: 'male' }],
  [
    'a whole account',
    'PasswordRegistration',
    code,
    { ...names, gender: 'male', date_of_birth: '1990-01-01' },
  ],
])('a code that stands for %s leads to %s', async (_what, route, text, body) => {
  await kv.set('cameraPermission', 'true');
  await kv.set('defaultLanguage', 'ja');
  await service.fail({ path: '/patient/auth/status', status: 200, body });
  openSignIn();
  act(() => openRoute('Auth/Organization'));
  await press('二次元バーコードでログイン');
  await shows('QrCodeScan');
  type('コードを入力', text);
  await press('読み取る');
  await shows(route);
  if (route === 'Organization') fireEvent.click(await screen.findByRole('button', { name: 'OK' }));
});

test('who gave the camera for one time only is asked for it again, and told where to allow it', async () => {
  await kv.set('cameraPermission', 'true');
  const ask = jest.spyOn(media, 'permission').mockResolvedValueOnce(false);
  openSignIn();
  act(() => openRoute('Auth/Organization'));
  await press('二次元バーコードでログイン');
  await screen.findByText('You need to configure your device to access the camera.');
  expect(ask).toHaveBeenCalledWith('camera');
});
