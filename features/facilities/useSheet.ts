import { useEffect, useMemo, useState } from 'react';
import { Animated, PanResponder, Platform, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { barRoom } from './DraggableSheet';
import { stopAfter, stopsIn, type Stop } from './sheetStops';

/** The place of the result sheet: its stop, its moving top edge, and what moves it. */
export function useSheet() {
  const { height } = useWindowDimensions();
  const inset = useSafeAreaInsets().top;
  const [stop, setStop] = useState<Stop>('thumb');
  const [top] = useState(() => new Animated.Value(stopsIn(height).thumb + inset));

  const sheet = useMemo(() => {
    const stops = stopsIn(height);
    const place = stops[stop] + inset;
    const rest = () =>
      Animated.spring(top, { toValue: place, bounciness: 0, useNativeDriver: Platform.OS !== 'web' }).start();
    const release = (moved: number) => {
      const next = stopAfter(stop, place + moved, stops);
      if (next === stop) rest();
      else setStop(next);
    };
    const { panHandlers } = PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      // A finger that began on a row or a button stays there, but for iOS. The bar can be both tapped and dragged.
      onMoveShouldSetPanResponder: (_, { dy, moveY }) =>
        Math.abs(dy) > 4 && ((Platform.OS === 'ios' && stop !== 'full') || moveY - dy < place + barRoom),
      onPanResponderMove: (_, { dy }) => top.setValue(place + dy),
      onPanResponderRelease: (_, { dy }) => release(dy),
      onPanResponderTerminate: (_, { dy }) => release(dy),
    });
    return { rest, panHandlers };
  }, [height, inset, stop, top]);

  useEffect(() => sheet.rest(), [sheet]);

  return {
    stop,
    top,
    height: height - stopsIn(height).full - inset,
    panHandlers: sheet.panHandlers,
    /** Moves it without dragging. */
    onPressBar: () => setStop(stop === 'thumb' ? 'full' : 'thumb'),
  };
}
