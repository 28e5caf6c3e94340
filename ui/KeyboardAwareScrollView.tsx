import { useCallback, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Keyboard,
  ScrollView,
  TextInput,
  View,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance>;
  /** Room between the keyboard and the input that is being typed in, for what has to be seen below it */
  clearance?: number;
  /** How much of it lies behind a bar at its upper end */
  barRoom?: number;
}

/**
 * A scroll view that brings the input being typed in clear above the keyboard, and leaves it there when
 * the keyboard closes. Browsers do so by themselves.
 */
export function KeyboardAwareScrollView({
  ref,
  clearance = 100,
  barRoom = 0,
  children,
  onScroll,
  onFocus,
  onLayout,
  ...scrollProps
}: Props) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const scrolled = useRef(0);
  /** How far the keyboard reaches over this view */
  const [covered, setCovered] = useState(0);
  useImperativeHandle(ref, () => scrollView.current!);

  const reveal = useCallback(() => {
    if (!Keyboard.isVisible()) return;
    const keyboard = Keyboard.metrics();
    const input = TextInput.State.currentlyFocusedInput();
    // The page behind a dialog stays where it is, and so do those that wait below.
    if (!keyboard || !input || !scrollView.current?.contains(input)) return;
    scrollView.current.measureInWindow((_x, top, _width, height) => {
      const nowCovered = Math.max(0, top + height - keyboard.screenY);
      // Room for the keyboard first, so that the last inputs can be scrolled up too
      if (nowCovered !== covered) return setCovered(nowCovered);
      input.measureInWindow((_inputX, y, _inputWidth, inputHeight) => {
        const below = y + inputHeight + clearance - keyboard.screenY;
        // A high input keeps its first line in sight.
        const distance = Math.min(below, y - top - barRoom);
        if (distance > 0) scrollView.current?.scrollTo({ y: scrolled.current + distance });
      });
    });
  }, [covered, clearance, barRoom]);
  useEffect(reveal, [reveal]);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', reveal);
    const hidden = Keyboard.addListener('keyboardDidHide', () => setCovered(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, [reveal]);

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      {...scrollProps}
      ref={scrollView}
      onScroll={(event) => {
        scrolled.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onFocus={(event) => {
        reveal();
        onFocus?.(event);
      }}
      onLayout={(event) => {
        reveal();
        onLayout?.(event);
      }}
    >
      {children}
      {covered > 0 && <View style={{ height: covered + clearance }} />}
    </ScrollView>
  );
}
