import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { ScrollView, StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { device } from '@/platform/device';

export interface PagerHandle {
  next: () => void;
  show: (page: number) => void;
}

interface Props {
  ref?: Ref<PagerHandle>;
  pages: readonly ReactNode[];
  /** Called with the page that now fills most of the screen, counting from 0. */
  onPage: (page: number) => void;
}

const direction = device.isRTL ? 'rtl' : 'ltr';

/** Pages as wide as the app, side by side, to be swiped through. */
export function Pager({ ref, pages, onPage }: Props) {
  const { width } = useSafeAreaFrame();
  const scrollView = useRef<ScrollViewInstance>(null);
  const [page, setPage] = useState(0);
  /** The page that the taps have asked for; it may still be on its way. */
  const target = useRef(0);

  const show = (wanted: number) => {
    target.current = Math.min(Math.max(wanted, 0), pages.length - 1);
    scrollView.current?.scrollTo({ x: target.current * width });
  };
  useImperativeHandle(ref, () => ({ show, next: () => show(Math.max(target.current, page) + 1) }));

  // On a tablet that is turned, Android would stay between two pages.
  const stay = useEffectEvent(() => scrollView.current?.scrollTo({ x: page * width, animated: false }));
  useEffect(() => stay(), [width]);

  const report = (shown: number) => {
    if (shown === page) return;
    // Someone swipes back.
    if (shown < page) target.current = shown;
    setPage(shown);
    onPage(shown);
  };
  return (
    // The button that turns the pages keeps the focus: a screen reader reads out the one that comes into sight. Android
    // would leave out a view that draws nothing, and this with it.
    <View style={styles.fill} aria-live="polite" collapsable={false}>
      <ScrollView
        ref={scrollView}
        horizontal
        tabIndex={0}
        pagingEnabled
        showsHorizontalScrollIndicator={device.hasMouse}
        scrollEventThrottle={16}
        style={leftToRight}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
          // Turned, a tablet can't reach the last of the pages until they are drawn as wide as it is now.
          if (Math.round(layoutMeasurement.width / width) === 1) report(Math.round(contentOffset.x / width));
        }}
      >
        {pages.map((content, index) => (
          <View key={index} style={[styles.page, { width, direction }]} aria-hidden={index !== page}>
            {content}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Where lines run from right to left, platforms count the scrolled way each in its own manner. Not in the style sheet: a
 * browser's knows no such property.
 */
const leftToRight = { direction: 'ltr' } as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // A text that is too long for the screen scrolls within its page.
  page: { maxHeight: '100%' },
});
