import type { ReactNode } from 'react';
import { View, type GestureResponderEvent, type HostInstance, type ViewProps } from 'react-native';
import { secondTouches } from './secondTouch';

const touches = secondTouches<HostInstance>();

/** What React has drawn a view with: of its own accord the toolkit tells a view's id alone. */
const propsOf = (view: HostInstance) =>
  (view as { __internalInstanceHandle?: { memoizedProps?: ViewProps & { onClick?: unknown } } })
    .__internalInstanceHandle?.memoizedProps;

/**
 * A touch hits the innermost view: the label of a button, or a mark that its next drawing takes away. The control is what
 * a screen reader reaches as one: the outermost accessible view.
 */
function controlOf(touched: HostInstance) {
  let control = touched;
  for (let view: HostInstance | null = touched; view; view = view.parentElement as HostInstance | null) {
    if (propsOf(view)?.accessible) control = view;
  }
  return control;
}

/** Beside every button a touch does nothing: whoever has missed one means the next touch. */
function isMiss(touched: HostInstance) {
  for (let view: HostInstance | null = touched; view; view = view.parentElement as HostInstance | null) {
    if (propsOf(view)?.onClick) return false;
  }
  return true;
}

function isStray({ nativeEvent: { pageX: x, pageY: y, timestamp: time }, target }: GestureResponderEvent) {
  const touched = target as unknown as HostInstance;
  if (isMiss(touched)) return false;
  const control = controlOf(touched);
  return touches.isStray({ x, y, time, control, name: propsOf(control)?.testID });
}

/**
 * Drops a second touch that would reach what has just appeared, also in the dialogs that are drawn within. Scrolling
 * and the keyboard are the system's own and stay untouched.
 */
export const TouchGuard = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1 }} onStartShouldSetResponderCapture={isStray} onTouchCancel={() => touches.begin()}>
    {children}
  </View>
);
