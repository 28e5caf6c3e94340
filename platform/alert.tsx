import type { ReactNode } from 'react';
import { Alert, AppState } from 'react-native';

export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};
export type AlertOptions = { cancelable?: boolean };
export type ShowAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => void;

const waiting: (() => void)[] = [];

/** Android closes an open alert when another is raised: the next one waits for the answer. */
export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }], options) => {
  const closed = (onPress?: () => void) => () => {
    waiting.shift();
    onPress?.();
    waiting[0]?.();
  };
  const answers = buttons.map((button) => ({ ...button, onPress: closed(button.onPress) }));
  waiting.push(() =>
    whenInSight(() => Alert.alert(title, message, answers, { ...options, onDismiss: closed() })),
  );
  if (waiting.length === 1) waiting[0]();
};

/** Android drops an alert that is raised while the app is out of sight, and never answers it. */
function whenInSight(show: () => void) {
  if (AppState.currentState !== 'background') return show();
  const subscription = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    subscription.remove();
    show();
  });
}

/** The place where a browser draws its alerts; phones have the system's own. */
export const AlertHost = (): ReactNode => null;
