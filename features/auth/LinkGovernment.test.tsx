import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { navigationRef, openRoute } from '@/app/navigation';
import { openApp } from '@/app/shell/testApp';
import { useAuth, type AuthState } from '@/app/stores/auth';
// The app loads it when it is first opened, which here may take longer than a test waits.
import '@/features/profile';
import { localService } from '@/service/localService';
import { playPerson } from '@/service/playPerson';
import { settings } from '@/settings';

const service = localService();
settings.releaseChannel = 'development';

let auth: AuthState;
function Probe() {
  const { state } = useAuth();
  useEffect(() => {
    auth = state;
  });
  return null;
}

async function openLinks() {
  await openApp({ auth: await service.signIn() }, <Probe />);
  await waitFor(() => expect(auth.currentUser).toBeDefined());
  openRoute('Profile/LinkGovernment');
}

const city = () => screen.findByText('みどり市');
const isLinked = () => auth.currentUser?.sso_cities?.find(({ sso_city_id }) => sso_city_id === 1)?.linked;

test('an identity is linked once its owner has agreed, and cannot be linked again', async () => {
  await openLinks();
  playPerson('山田 太郎');
  fireEvent.click(await city());

  await screen.findByText('Linking completed');
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeTab');
  await waitFor(() => expect(isLinked()).toBe(true));
  fireEvent.click(screen.getByText('OK'));

  openRoute('Profile/LinkGovernment');
  fireEvent.click(await city());
  expect(await service.requests('/sso_cities/1/url')).toHaveLength(1);
});

test("somebody else's identity is refused", async () => {
  await openLinks();
  playPerson('高橋 由美');
  fireEvent.click(await city());
  await screen.findByText('リンクエラー');
  expect(isLinked()).toBe(false);
});

test("the answer to somebody else's request goes nowhere", async () => {
  await openLinks();
  const open = playPerson('山田 太郎', (address) => address.replace(/state=[^&]*/, 'state=foreign'));
  fireEvent.click(await city());
  await waitFor(() => expect(open).toHaveBeenCalled());
  await waitFor(() => expect(screen.queryByRole('progressbar')).toBeNull());
  expect(await service.requests('/auth')).toEqual([]);
});
