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
}

/** Room between the keyboard and the input that is being typed in */
const clearance = 100;

/**
 * A scroll view that brings the input being typed in clear above the keyboard, and leaves it there when
 * the keyboard closes. Browsers do so by themselves.
 */
export function KeyboardAwareScrollView({ ref, children, onScroll, onFocus, ...scrollProps }: Props) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const scrolled = useRef(0);
  const [keyboard, setKeyboard] = useState<{ top: number; height: number }>();
  useImperativeHandle(ref, () => scrollView.current!);

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      setKeyboard({ top: endCoordinates.screenY, height: endCoordinates.height }),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setKeyboard(undefined));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);

  const reveal = useCallback(() => {
    if (!keyboard) return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const covered = y + height + clearance - keyboard.top;
      if (covered > 0) scrollView.current?.scrollTo({ y: scrolled.current + covered });
    });
  }, [keyboard]);
  // The room for the keyboard stands by now, so the last inputs can be scrolled up too.
  useEffect(reveal, [reveal]);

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
    >
      {children}
      {keyboard && <View style={{ height: keyboard.height }} />}
    </ScrollView>
  );
}
