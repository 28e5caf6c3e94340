import { settings } from '@/settings';
import { browser } from './browser';

const callback = 'com.tavro://auth/?code=1&state=2';

function tell(source: Window, origin: string, data = callback) {
  window.dispatchEvent(new MessageEvent('message', { source, origin, data }));
}

test('a sign-in page hands back its callback address, and nobody else does', async () => {
  settings.releaseChannel = 'development';
  const { origin } = new URL(settings.localService);
  const page = { closed: false, close: () => Object.assign(page, { closed: true }) } as unknown as Window;
  jest.spyOn(window, 'open').mockReturnValue(page);
  const heard: string[] = [];
  browser.onUrl((url) => heard.push(url));

  const session = browser.openAuthSession(`${origin}/authorize`, 'com.tavro://auth/');
  await Promise.resolve();
  tell(window, origin, 'com.tavro://auth/?code=other-window');
  tell(page, 'https://outside.example', 'com.tavro://auth/?code=other-origin');
  expect(heard).toEqual([]);
  tell(page, origin);

  await expect(session).resolves.toEqual({ type: 'success', url: callback });
  expect(heard).toEqual([callback]);
});

test('an address that holds a script is not opened', async () => {
  await expect(browser.openSystem('javascript:alert(1)')).rejects.toThrow();
});
