import type { GestureResponderEvent, HostInstance } from 'react-native';

/** For the phones' variants: the view that a finger has hit, which is the innermost, and all those around it. */
export function touchedViews({ target }: GestureResponderEvent) {
  const views: HostInstance[] = [];
  for (let view = target as unknown as HostInstance | null; view; view = view.parentElement as typeof view) {
    views.push(view);
  }
  return views;
}
