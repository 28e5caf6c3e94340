import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { LogBox, Platform } from 'react-native';
// Binds its servers while it loads, before the resource pack may change the configuration.
import '@/api/rails';
import type { AuthState } from '@/app/stores/auth';
import { AlertHost } from '@/platform/alert';
import { analytics } from '@/platform/analytics';
import { browser } from '@/platform/browser';
import { onOtherTab } from '@/platform/otherTabs';
import { TouchGuard } from '@/platform/TouchGuard';
import { accountReplies } from './accountReplies';
import { Home } from './firstScreen';
import { InitStack } from './InitStack';
import { restoreSession } from './restoreSession';
import { RootStack } from './RootStack';
import { RootStores } from './RootStores';
import { startTasks } from './startTasks';

// A sign-in in the browser may just have come back to this page.
browser.completePendingSession();
if (Platform.OS !== 'web') LogBox.ignoreAllLogs();

/** All that shapes what the first screen shows, asked for while the first drawing is made ready. */
async function start() {
  void startTasks.startAttribution();
  let restored = restoreSession();
  // Whoever leaves or enters the account in another tab meanwhile has the last word.
  const stop = onOtherTab(() => (restored = restoreSession()));
  void restored.then(({ token }) => {
    if (token) {
      accountReplies.askAhead(token);
      // The screen itself tells of a failure, and tries again.
      Home.preload().catch(() => {});
    }
    // What draws the first screen gets ready while the servers answer.
    void import('./MainStack');
  });
  await Promise.all([
    startTasks.followLanguage(),
    startTasks.openStartPackage(),
    startTasks.readLanguage(),
    startTasks.loadFonts(),
  ]);
  analytics.enable();
  analytics.appOpen();
  stop();
  return restored;
}
let started: Promise<AuthState> | undefined = start();

/**
 * Takes the app out of the window before this one. Android ends that only once the next is open, and the app has one
 * navigation and one queue of alerts, which two windows would fight for.
 */
let leaveWindow = () => {};

/** How long the start may take before the splash shows itself, ms. */
const patience = 300;

export function AppRoot() {
  const [auth, setAuth] = useState<AuthState>();
  const [isSlow, setSlow] = useState(false);

  useEffect(() => {
    leaveWindow();
    const timer = setTimeout(() => setSlow(true), patience);
    // Android may draw the app anew in the same process, for who is signed in by then.
    const ready = started ?? startTasks.followLanguage().then(restoreSession);
    started = undefined;
    void ready.then(setAuth);
    leaveWindow = () => void ready.then(() => setAuth(undefined));
    return () => clearTimeout(timer);
  }, []);

  if (!auth) return isSlow && <InitStack />;
  return (
    <RootStores auth={auth}>
      <StatusBar style="dark" />
      <TouchGuard>
        <RootStack />
        <AlertHost />
      </TouchGuard>
    </RootStores>
  );
}
