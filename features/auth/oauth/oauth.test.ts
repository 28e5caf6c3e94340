import { showAlert } from '@/platform/alert';
import { localService } from '@/service/localService';
import { playPerson } from '@/service/playPerson';
import { settings } from '@/settings';
import { LoginManager } from './LoginManager';
import { msalConfig } from './providers';
import { buildQueryString, getQueryParam } from './query';
import { generateCodeChallenge, generateState } from './secrets';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
localService();
const manager = new LoginManager();

beforeEach(() => jest.mocked(showAlert).mockClear());
beforeAll(() => {
  settings.releaseChannel = 'development';
});

test('business accounts give the token that their provider issues', async () => {
  playPerson();
  await expect(manager.googleAuth()).resolves.toMatch(/^\S+$/);
  await expect(manager.azureAuth()).resolves.toMatch(/^\S+$/);
});

test("an answer to somebody else's sign-in gives no token", async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  playPerson('', (address) => address.replace(/state=[^&]*/, 'state=foreign'));
  await expect(manager.googleAuth()).resolves.toBeUndefined();
  expect(warn.mock.calls.flat().join()).not.toMatch(/code|com\.tavro/);
  expect(showAlert).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

test('a sign-in ends though the provider stays silent', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const fetched = jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  jest.useFakeTimers();
  const token = manager.googleAuth();
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  expect(fetched).toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(1);
  await expect(token).resolves.toBeUndefined();
  fetched.mockRestore();
  warn.mockRestore();
});

test('a city answers with the state that was sent and a code', async () => {
  const open = playPerson();
  const state = generateState();
  const session = await manager.authCityOS(`${settings.localService}/id/city/1/authorize`, state);
  expect(session).toEqual({ type: 'success', params: { state, code: expect.any(String) } });
  open.mockClear();

  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await expect(manager.authCityOS('https://city.example', '')).resolves.toBeUndefined();
  expect(open).not.toHaveBeenCalled();
  warn.mockRestore();
});

test('a browser sends to the app whoever would not come back from the provider', async () => {
  const open = playPerson();
  open.mockClear();
  settings.releaseChannel = 'production';
  await expect(manager.googleAuth()).resolves.toBeUndefined();
  await manager.azureAuthCityOS('https://city.example', generateState());
  settings.releaseChannel = 'development';

  expect(open).not.toHaveBeenCalled();
  expect(showAlert).toHaveBeenCalledTimes(2);
});

test('states are letters and digits; a challenge fits into an address', async () => {
  expect(generateState(500)).toMatch(/^[A-Za-z0-9]{500}$/);
  expect(generateState(0)).toBe('');
  // The example of RFC 7636
  await expect(generateCodeChallenge('dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk')).resolves.toBe(
    'E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM',
  );
});

test('queries are written encoded and read as they stand', () => {
  expect(buildQueryString({ a: 1, b: null, c: 'x y' })).toBe('a=1&c=x%20y');
  const read = (url: string) => getQueryParam(url, 'b');
  expect(['app://cb', 'app://cb?a=1&b=', 'app://cb?a=1&b=2', 'app://cb?b=x%2Fy'].map(read)).toEqual([
    null,
    null,
    '2',
    'x%2Fy',
  ]);
  expect(msalConfig.redirectUri).toMatch(/^com\.tavro\.patient:/);
});
