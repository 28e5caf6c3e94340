import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openRoute } from '@/app/navigation';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { PageIndicator } from '@/ui/PageIndicator';
import { Pager, type PagerHandle } from '@/ui/Pager';
import { Screen } from '@/ui/Screen';
import { OnBoardingPage } from './OnBoardingPage';
import { onBoardingPages } from './onBoardingPages';

/** What the service does, in four pages, before someone signs up. */
export function OnBoarding() {
  const { height } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const pager = useRef<PagerHandle>(null);
  const [page, setPage] = useState(0);

  const isLastPage = page === onBoardingPages.length - 1;
  const bandHeight = Math.round(height * 0.5) + insets.top;

  const next = () =>
    isLastPage ? openRoute('Auth/LogIn', { screenName: 'Registration' }) : pager.current?.next();
  return (
    <Screen background="gray6" header={<FloatingHeader back statusBarColor="transparent" />}>
      <Pager
        ref={pager}
        pages={onBoardingPages.map((content) => (
          <OnBoardingPage key={content.title} {...content} bandHeight={bandHeight} />
        ))}
        onPage={setPage}
      />
      <View style={[styles.dots, { top: bandHeight + 20 }]}>
        <PageIndicator pages={onBoardingPages.length} currentPage={page + 1} />
      </View>
      <View style={styles.button}>
        <GradientButton size="l" color={isLastPage ? 'red' : 'white'} onPress={next}>
          {isLastPage ? 'はじめる' : '次へ'}
        </GradientButton>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  dots: { position: 'absolute', width: '100%', alignItems: 'center', pointerEvents: 'none' },
  button: {
    position: 'absolute',
    bottom: 40,
    width: '100%',
    paddingHorizontal: 56,
    pointerEvents: 'box-none',
  },
});
