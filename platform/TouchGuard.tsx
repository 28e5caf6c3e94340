import type { ReactNode } from 'react';
import { View, type GestureResponderEvent, type HostInstance, type ViewProps } from 'react-native';
import { secondTouches } from './secondTouch';
import { touchedViews } from './touchedViews';

const touches = secondTouches<HostInstance>();

/** The props that React has drawn a view with: React Native itself tells a view's id alone. */
const propsOf = (view: HostInstance) =>
  (view as { __internalInstanceHandle?: { memoizedProps?: ViewProps & { onClick?: unknown } } })
    .__internalInstanceHandle?.memoizedProps;

function isStray(event: GestureResponderEvent) {
  const views = touchedViews(event);
  // The label of a button is a view of its own, and so is a mark that its next drawing takes away. The control is what a
  // screen reader reaches as one: the outermost accessible view.
  const control = views.some((view) => propsOf(view)?.onClick)
    ? (views.findLast((view) => propsOf(view)?.accessible) ?? views[0]!)
    : undefined;
  const { pageX: x, pageY: y, timestamp: time } = event.nativeEvent;
  return touches.isStray({ x, y, time, control, name: control && propsOf(control)?.testID });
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
