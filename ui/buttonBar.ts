import { createContext, useContext, type Dispatch } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Room for the buttons that float over the end of the content, above the phone's navigation bar, px */
export const buttonRoom = { s: 20, m: 90, l: 110 } as const;

/** How far the buttons reach that float over the end of a screen's content, from the phone's navigation bar, px */
interface ButtonBar {
  height: number;
  setHeight: Dispatch<number>;
}

export const ButtonBarContext = createContext<ButtonBar>({ height: 0, setHeight: () => {} });

/** For the buttons themselves, with their distance from the phone's navigation bar */
export function useButtonLayout(distance: number) {
  const { setHeight } = useContext(ButtonBarContext);
  return ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height + distance);
}

/** The room that the content leaves at its end: large letters can make the buttons higher than usual. */
export function useBottomRoom(size?: keyof typeof buttonRoom, otherwise = 8) {
  const { height } = useContext(ButtonBarContext);
  const { bottom } = useSafeAreaInsets();
  return bottom + (size ? Math.max(buttonRoom[size], height + 8) : otherwise);
}
