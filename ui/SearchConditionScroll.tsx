import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { primaryTheme } from './theme';

/** The white card that holds the conditions of a search, between the bar at the top and the button at the bottom. */
export function SearchConditionScroll({ children }: { children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  const barRoom = 90 + top;
  return (
    <KeyboardAwareScrollView
      barRoom={barRoom}
      contentContainerStyle={[styles.content, { paddingTop: barRoom, paddingBottom: 106 + bottom }]}
    >
      <View style={styles.card}>{children}</View>
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16 },
  card: { padding: 16, borderRadius: 16, backgroundColor: primaryTheme.color.white },
});
