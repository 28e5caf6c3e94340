import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollView, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RefreshControl } from '@/platform/RefreshControl';
import { topBarRoom } from './barRoom';
import { useBottomRoom } from './buttonBar';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { useTopRoom } from './topBar';

interface Props {
  /** Room for a top bar that floats over the content, px; 0 for content that stands between its buttons */
  topHeader?: number;
  /** The tab bar stands over the end of the content. */
  tabBar?: boolean;
  /** A button bar of that size stands over the end of the content. */
  bottomButton?: 's' | 'm' | 'l';
  sidePadding?: boolean;
  horizontalMargin?: number;
  /** Room at the end of the content, above the phone's navigation bar */
  bottomMargin?: number;
  /** Can be pulled down to refresh. */
  isRefreshScrollView?: boolean;
  /** Can be pulled down to refresh, and leaves the top inset to its surroundings. */
  isRefreshScrollViewWithoutSafeArea?: boolean;
  pullToRefresh?: () => void;
  refScrollView?: Ref<ScrollView>;
  onContentSizeChange?: ScrollViewProps['onContentSizeChange'];
  children?: ReactNode;
}

export function ScrollContainer({
  topHeader,
  tabBar = false,
  bottomButton,
  sidePadding = true,
  horizontalMargin,
  bottomMargin,
  isRefreshScrollView = false,
  isRefreshScrollViewWithoutSafeArea = false,
  pullToRefresh,
  refScrollView,
  onContentSizeChange,
  children,
}: Props) {
  const insets = useSafeAreaInsets();
  const topRoom = useTopRoom(topHeader);
  const side = sidePadding ? 8 : 0;
  const bottomRoom = useBottomRoom(bottomButton, bottomMargin || 8);
  // Over the phone's own bar, unless the tab bar stands there.
  const bottom = tabBar && !bottomButton ? 40 : bottomRoom;

  const shared: ScrollViewProps & { ref?: Ref<ScrollView> } = {
    ref: refScrollView,
    style: styles.fill,
    showsVerticalScrollIndicator: false,
    showsHorizontalScrollIndicator: false,
  };
  const refreshControl = <RefreshControl refreshing={false} onRefresh={pullToRefresh} />;

  if (isRefreshScrollView) {
    return (
      <View style={[styles.fill, { paddingTop: topBarRoom }]}>
        <KeyboardAwareScrollView
          {...shared}
          refreshControl={refreshControl}
          contentContainerStyle={{
            paddingTop: insets.top,
            paddingBottom: bottom,
            paddingHorizontal: side,
          }}
        >
          {children}
        </KeyboardAwareScrollView>
      </View>
    );
  }
  if (isRefreshScrollViewWithoutSafeArea) {
    return (
      <View style={styles.fill}>
        <KeyboardAwareScrollView
          {...shared}
          refreshControl={refreshControl}
          contentContainerStyle={{
            paddingTop: side,
            paddingBottom: bottom,
            paddingHorizontal: horizontalMargin || side,
          }}
        >
          {children}
        </KeyboardAwareScrollView>
      </View>
    );
  }
  return (
    <KeyboardAwareScrollView
      {...shared}
      nestedScrollEnabled
      onContentSizeChange={onContentSizeChange}
      style={[styles.fill, { marginHorizontal: horizontalMargin }]}
      contentContainerStyle={{
        flexGrow: 1,
        paddingTop: topRoom,
        paddingBottom: bottom,
        paddingHorizontal: side,
      }}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
