import { StatusBar } from 'expo-status-bar';
import { useEffect, useState } from 'react';
import { LogBox, Platform } from 'react-native';
// Binds its servers while it loads, before the resource pack may change the configuration.
import '@/api/rails';
import { AlertHost } from '@/platform/alert';
import { analytics } from '@/platform/analytics';
import { browser } from '@/platform/browser';
import { preloadHome } from './firstScreen';
import { RootStack } from './RootStack';
import { RootStores } from './RootStores';
import { SettledScreens } from './SettledScreens';
import { startTasks } from './startTasks';

// A sign-in in the browser may just have come back to this page.
browser.completePendingSession();
if (Platform.OS !== 'web') LogBox.ignoreAllLogs();

/** Renders nothing until the fonts and the resource pack are there: both shape what every screen shows. */
export function AppRoot() {
  const [ready, setReady] = useState(false);

  useEffect(() => {
    void startTasks.startAttribution();
    void Promise.all([startTasks.loadFonts(), startTasks.readLanguage(), startTasks.openStartPackage()]).then(
      () => {
        analytics.enable();
        analytics.appOpen();
        setReady(true);
      },
    );
    void preloadHome();
  }, []);

  if (!ready) return null;
  return (
    <RootStores>
      <StatusBar style="dark" />
      <SettledScreens>
        <RootStack />
      </SettledScreens>
      <AlertHost />
    </RootStores>
  );
}
