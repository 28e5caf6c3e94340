import * as Linking from 'expo-linking';
import * as WebBrowser from 'expo-web-browser';

export type AuthSessionResult = { type: 'success'; url: string } | { type: 'cancel' };

export type Browser = {
  /** Ends a sign-in session of the browser that has just led back into the app. */
  completePendingSession(): void;
  /** Whether a provider's page can lead back into the app: in a browser, only what the local service plays does. */
  leadsBack(url: string): boolean;
  /** Opens a provider's page and gives the address it leads back to, one that begins with `redirectUri`. */
  openAuthSession(url: string, redirectUri: string): Promise<AuthSessionResult>;
  /**
   * Calls back for every address of the app's own schemes that another app or page opens. The first listener is
   * also told the one that started the app.
   */
  onUrl(listener: (url: string) => void): () => void;
  canOpen(url: string): Promise<boolean>;
  /** Opens a page above the app. */
  openInApp(url: string): Promise<void>;
  /** Hands an address to the system: a page, a phone number, another app. */
  openSystem(url: string): Promise<void>;
  /** Opens the app's page of the system settings. */
  openAppSettings(): Promise<void>;
};

let launchAddress: typeof Linking.getInitialURL | undefined = Linking.getInitialURL;

export const browser: Browser = {
  completePendingSession: () => void WebBrowser.maybeCompleteAuthSession(),
  leadsBack: () => true,
  async openAuthSession(url, redirectUri) {
    const result = await WebBrowser.openAuthSessionAsync(url, redirectUri);
    return result.type === 'success' ? { type: 'success', url: result.url } : { type: 'cancel' };
  },
  onUrl(listener) {
    // Android may have ended the app while the other page was open; the way back then starts it.
    const launch = launchAddress;
    launchAddress = undefined;
    launch?.().then(
      (url) => url && listener(url),
      (error) => console.warn(String(error)),
    );
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  canOpen: (url) => Linking.canOpenURL(url),
  // In a task of its own Android would show the page that was left open before, in place of this one.
  openInApp: async (url) => void (await WebBrowser.openBrowserAsync(url, { createTask: false })),
  openSystem: async (url) => void (await Linking.openURL(url)),
  openAppSettings: () => Linking.openSettings(),
};
