import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/app/navigation';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { PageIndicator } from '@/ui/PageIndicator';
import { primaryTheme } from '@/ui/theme';
import { OnBoardingPage } from './OnBoardingPage';
import { onBoardingPages } from './onBoardingPages';

/** What the service does, in four pages, before someone signs up. */
export function OnBoarding() {
  const { width, height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const pager = useRef<ScrollView>(null);
  const [page, setPage] = useState(0);
  /** The page that the taps have asked for; it may still be on its way. */
  const target = useRef(0);

  const lastPage = onBoardingPages.length - 1;
  const isLastPage = page === lastPage;
  const bandHeight = Math.round(height * 0.5) + insets.top;

  const next = () => {
    if (isLastPage) return openRoute('LogIn', { screenName: 'Registration' });
    target.current = Math.min(Math.max(target.current, page) + 1, lastPage);
    pager.current?.scrollTo({ x: target.current * width });
  };
  const showPage = (shown: number) => {
    // Someone swipes back.
    if (shown < page) target.current = shown;
    setPage(shown);
  };
  return (
    <View style={styles.screen}>
      <FloatingHeader back statusBarColor="transparent" />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => showPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {onBoardingPages.map((content, index) => (
          <View key={content.title} style={[styles.page, { width }]} aria-hidden={index !== page}>
            <OnBoardingPage {...content} bandHeight={bandHeight} />
          </View>
        ))}
      </ScrollView>
      <View style={[styles.dots, { top: bandHeight + 20 }]}>
        <PageIndicator pages={onBoardingPages.length} currentPage={page + 1} />
      </View>
      <View style={styles.button}>
        <GradientButton size="l" color={isLastPage ? 'red' : 'white'} onPress={next}>
          {isLastPage ? 'はじめる' : '次へ'}
        </GradientButton>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: primaryTheme.color.gray6 },
  // A text that is too long for the screen scrolls within its page.
  page: { maxHeight: '100%' },
  dots: { position: 'absolute', width: '100%', alignItems: 'center', pointerEvents: 'none' },
  button: {
    position: 'absolute',
    bottom: 40,
    width: '100%',
    paddingHorizontal: 56,
    pointerEvents: 'box-none',
  },
});
