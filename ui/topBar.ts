import { createContext, useContext, type Dispatch } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Room for the app's top bar, which floats over the content below the phone's status bar, px */
export const topBarRoom = 80;

/** What the frame of a screen tells the bar at its top, and the content about that bar */
interface TopBar {
  /** Floats over the content, or takes its own place above it; none for a screen without a bar */
  kind?: 'floating' | 'inline';
  /** How far a bar reaches that a long title or large letters have made higher than usual, px; else 0 */
  height: number;
  setHeight: Dispatch<number>;
}

export const TopBarContext = createContext<TopBar>({ height: 0, setHeight: () => {} });

/** For the bar itself: tells the screen when it takes more than its room. */
export function useBarLayout() {
  const { setHeight } = useContext(TopBarContext);
  const { top } = useSafeAreaInsets();
  return ({ nativeEvent }: LayoutChangeEvent) => {
    const height = nativeEvent.layout.height - top;
    setHeight(height > topBarRoom ? height : 0);
  };
}

/** The room that the content leaves at its top for the status bar and for a bar that floats over it. */
export function useTopRoom(usual = topBarRoom) {
  const { kind, height } = useContext(TopBarContext);
  const { top } = useSafeAreaInsets();
  if (kind === 'inline') return 0;
  return kind ? top + Math.max(usual, height) : top;
}
