import { createContext, useContext, type Dispatch } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { topBarRoom } from './barRoom';

/** How far a bar reaches that a long title or large letters have made higher than usual, px; else 0 */
export const HighBarContext = createContext<{ height: number; setHeight: Dispatch<number> }>({
  height: 0,
  setHeight: () => {},
});

/** For the bar itself: tells the screen when it takes more than its room. */
export function useBarLayout() {
  const { setHeight } = useContext(HighBarContext);
  const { top } = useSafeAreaInsets();
  return ({ nativeEvent }: LayoutChangeEvent) => {
    const height = nativeEvent.layout.height - top;
    setHeight(height > topBarRoom ? height : 0);
  };
}

/** The room that the content leaves below the status bar. */
export const useTopBarRoom = (usual = topBarRoom) => Math.max(usual, useContext(HighBarContext).height);
