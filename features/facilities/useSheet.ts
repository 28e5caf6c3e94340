import { useEffect, useMemo, useState } from 'react';
import { Animated, PanResponder, Platform, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { barRoom } from './DraggableSheet';
import { stopAfter, stopsIn, type Stop } from './sheetStops';

const restAt = (stop: Stop) => ({ stop, since: Date.now() });

/** The place of the result sheet: its stop, its moving top edge, and what moves it. */
export function useSheet() {
  const { height } = useWindowDimensions();
  const inset = useSafeAreaInsets().top;
  const [{ stop, since }, setRest] = useState(() => restAt('thumb'));
  const [top] = useState(() => new Animated.Value(stopsIn(height).thumb + inset));
  const place = stopsIn(height)[stop] + inset;

  useEffect(() => {
    Animated.spring(top, { toValue: place, bounciness: 0, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [top, place, since]);

  const { panHandlers } = useMemo(() => {
    const isDrag = (moved: number) => Math.abs(moved) > 4;
    const release = (moved: number) =>
      isDrag(moved) ? setRest(restAt(stopAfter(stop, place + moved, stopsIn(height)))) : top.setValue(place);
    return PanResponder.create({
      // A mouse may have left the bar before it counts as dragging; the bar gets its click all the same.
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) =>
        Platform.OS === 'web' && nativeEvent.pageY < place + barRoom,
      onStartShouldSetPanResponder: () => true,
      // A finger that began on a row or a button stays there, but for iOS. The bar can be both tapped and dragged.
      onMoveShouldSetPanResponder: (_, { dy, moveY }) =>
        isDrag(dy) && ((Platform.OS === 'ios' && stop !== 'full') || moveY - dy < place + barRoom),
      onPanResponderMove: (_, { dy }) => top.setValue(place + dy),
      onPanResponderRelease: (_, { dy }) => release(dy),
      onPanResponderTerminate: (_, { dy }) => release(dy),
    });
  }, [height, place, stop, top]);

  // Before the sheet is full its results don't scroll.
  const onWheel = ({ deltaY }: { deltaY: number }) =>
    deltaY > 0 && stop !== 'full' && setRest(restAt('full'));

  return {
    stop,
    top,
    height: height - stopsIn(height).full - inset,
    panHandlers: { ...panHandlers, onWheel },
    onPressBar() {
      // A browser takes the end of a drag with the mouse for a click, too; a slow one tells it late.
      if (Date.now() - since > 500) setRest(restAt(stop === 'thumb' ? 'full' : 'thumb'));
    },
  };
}
