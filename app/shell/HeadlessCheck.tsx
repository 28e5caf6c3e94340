import { useSyncExternalStore } from 'react';
import { AppState, Platform } from 'react-native';
import { LayoutRoot } from '@/i18n/LayoutRoot';
import { AppRoot } from './AppRoot';

let wasInSight = false;

/** iOS draws the app also while it only hands it a message; it becomes one with a screen when the user opens it. */
const hasScreen = () => (wasInSight ||= Platform.OS !== 'ios' || AppState.currentState !== 'background');

function onAppState(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}

/** The system may start the app with no screen, only to hand it a push message. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  const isShown = useSyncExternalStore(onAppState, hasScreen) && !isHeadless;
  return <LayoutRoot>{isShown && <AppRoot />}</LayoutRoot>;
}
