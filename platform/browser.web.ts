import { settings } from '@/settings';
import { showAlert } from './alert';
import type { Browser } from './browser';
import { browserTexts } from './browserTexts';

const urlListeners = new Set<(url: string) => void>();

/** The pages that the local service plays, in development. */
const isLocal = (url: string) =>
  settings.releaseChannel === 'development' &&
  new URL(url, window.location.href).origin === new URL(settings.localService).origin;

/**
 * Opens a page beside the app. A browser can't be led to an address of the app's own schemes: in development,
 * the pages that the local service plays hand that address to the window that opened them. Nobody else's word
 * counts, and a page outside learns nothing of this window.
 */
function openPage(url: string): { page: Window | null; callback: Promise<string> } {
  const { origin } = new URL(url, window.location.href);
  const leadsBack = isLocal(url);
  const page = window.open(url, '_blank');
  if (page && !leadsBack) page.opener = null;
  const callback = new Promise<string>((resolve) => {
    if (!page || !leadsBack) return;
    const receive = ({ source, origin: sender, data }: MessageEvent<unknown>) => {
      if (source !== page || sender !== origin || typeof data !== 'string') return;
      window.removeEventListener('message', receive);
      page.close();
      resolve(data);
      urlListeners.forEach((listener) => listener(data));
    };
    window.addEventListener('message', receive);
  });
  return { page, callback };
}

const isClosed = (page: Window) =>
  new Promise<void>((resolve) => {
    const timer = setInterval(() => {
      if (!page.closed) return;
      clearInterval(timer);
      resolve();
    }, 300);
  });

/** Addresses may come from a message or a server: one that holds a script is never opened. */
const canOpen = (url: string) => /^(https?|mailto|tel|sms):/i.test(url);

/** Opens a page. Where no tap does so, as after a late reply, the browser blocks it: then a tap is asked for. */
async function openOnTap(url: string) {
  const opened = openPage(url);
  if (opened.page) return opened;
  const { openTitle, open, cancel } = browserTexts();
  const isWanted = await new Promise<boolean>((resolve) =>
    showAlert(openTitle, undefined, [
      { text: cancel, style: 'cancel', onPress: () => resolve(false) },
      { text: open, onPress: () => resolve(true) },
    ]),
  );
  return isWanted ? openPage(url) : undefined;
}

async function openAddress(url: string) {
  if (!canOpen(url)) throw new Error('This address cannot be opened in a browser');
  // Inside another app, such as a messenger, a page may open none beside it, even at a tap: there it gives way.
  if (!/^https?:/i.test(url) || (await openOnTap(url))?.page === null) window.location.href = url;
}

export const browser: Browser = {
  completePendingSession: () => {},
  leadsBack: isLocal,
  async openAuthSession(url, redirectUri) {
    if (!canOpen(url)) throw new Error('This address cannot be opened in a browser');
    const opened = await openOnTap(url);
    if (!opened) return { type: 'cancel' };
    if (!opened.page) throw new Error('The browser did not open the sign-in page');
    const address = await Promise.race([opened.callback, isClosed(opened.page)]);
    const isExpected = address?.toLowerCase().startsWith(redirectUri.toLowerCase());
    return address && isExpected ? { type: 'success', url: address } : { type: 'cancel' };
  },
  onUrl(listener) {
    urlListeners.add(listener);
    return () => {
      urlListeners.delete(listener);
    };
  },
  canOpen: async (url) => canOpen(url),
  openInApp: openAddress,
  openSystem: openAddress,
  async openAppSettings() {
    const { settingsTitle, settingsWay } = browserTexts();
    showAlert(settingsTitle, settingsWay);
  },
};
