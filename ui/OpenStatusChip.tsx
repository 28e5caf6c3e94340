import { StyleSheet, View } from 'react-native';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';

interface Props {
  /** Whether the place is open; left out, there is no dot. */
  open?: boolean;
  children: string;
}

/** A fact about a place, such as "open now" or its distance. */
export function OpenStatusChip({ open, children }: Props) {
  return (
    <View style={styles.chip}>
      {open !== undefined && <View style={[styles.dot, open ? styles.open : styles.closed]} />}
      <ThemedText>{children}</ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    minHeight: 26,
    marginEnd: 8,
    paddingHorizontal: 8,
    borderRadius: 13,
    backgroundColor: primaryTheme.color.gray6,
  },
  dot: { width: 12, height: 12, borderWidth: 2, borderRadius: 6, borderColor: '#fff' },
  open: { backgroundColor: primaryTheme.color.green5 },
  closed: { backgroundColor: primaryTheme.color.red2 },
});
