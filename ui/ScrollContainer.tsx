import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ScrollViewInstance } from 'react-native';
import { RefreshControl } from '@/platform/RefreshControl';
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
  /** The content can be pulled down for it. */
  pullToRefresh?: () => void;
  refScrollView?: Ref<ScrollViewInstance>;
  children?: ReactNode;
}

export function ScrollContainer({
  topHeader,
  tabBar = false,
  bottomButton,
  sidePadding = true,
  horizontalMargin,
  bottomMargin,
  pullToRefresh,
  refScrollView,
  children,
}: Props) {
  const topRoom = useTopRoom(topHeader);
  const side = sidePadding ? 8 : 0;
  const bottomRoom = useBottomRoom(bottomButton, bottomMargin || 8);
  // Over the phone's own bar, unless the tab bar stands there.
  const bottom = tabBar && !bottomButton ? 40 : bottomRoom;

  // The sign that a pulled page is loaded anew stands below the bar.
  const above = pullToRefresh ? topRoom : 0;
  const barRoom = topRoom - above;
  return (
    <View style={[styles.fill, { marginTop: above, marginHorizontal: horizontalMargin }]}>
      <KeyboardAwareScrollView
        ref={refScrollView}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        showsHorizontalScrollIndicator={false}
        refreshControl={pullToRefresh && <RefreshControl refreshing={false} onRefresh={pullToRefresh} />}
        style={styles.fill}
        barRoom={barRoom}
        contentContainerStyle={{
          flexGrow: 1,
          paddingTop: barRoom,
          paddingBottom: bottom,
          paddingHorizontal: side,
        }}
      >
        {children}
      </KeyboardAwareScrollView>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
