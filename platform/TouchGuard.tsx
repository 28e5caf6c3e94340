import type { ReactNode } from 'react';
import { View, type GestureResponderEvent, type HostInstance } from 'react-native';
import { secondTouches } from './secondTouch';

/** A touch hits the innermost view: the label of a button, its icon or the room around them. */
const touches = secondTouches<HostInstance>(
  (first, second) =>
    first.isConnected &&
    (first.contains(second) || second.contains(first) || first.parentNode === second.parentNode),
);

const isStray = ({ nativeEvent: { pageX: x, pageY: y, timestamp: time }, target }: GestureResponderEvent) =>
  touches.isStray({ x, y, time, control: target as unknown as HostInstance });

/**
 * Drops a second touch that would reach what has just appeared, also in the dialogs that are drawn within. Scrolling
 * and the keyboard are the system's own and stay untouched.
 */
export const TouchGuard = ({ children }: { children: ReactNode }) => (
  <View style={{ flex: 1 }} onStartShouldSetResponderCapture={isStray} onTouchCancel={() => touches.begin()}>
    {children}
  </View>
);
