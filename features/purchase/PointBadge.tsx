import { StyleSheet, View } from 'react-native';
import { withCommas } from '@/app/helpers/numbers';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** What the badge reads: points, which may be the least of a range, or a word. */
export function badgeText(value: number | string, from = false) {
  const shown = withCommas(value);
  if (from) return `${shown}pt~`;
  return typeof value === 'number' ? `${shown}pt` : shown;
}

export function PointBadge({ children }: { children: string }) {
  return (
    <View style={styles.pill}>
      <ThemedText weight="bold" size="s3" color="primary" align="center" numberOfLines={1}>
        {children}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 64,
    paddingHorizontal: 10,
    paddingVertical: 1,
    borderRadius: 12,
    backgroundColor: primaryTheme.color.white,
  },
});
