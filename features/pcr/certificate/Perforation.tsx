import { StyleSheet, View } from 'react-native';
import { DashedLine } from '@/ui/DashedLine';
import { primaryTheme } from '@/ui/theme';

/** Where a ticket would be torn. */
export function Perforation() {
  return (
    <View style={styles.strip}>
      <View style={[styles.notch, styles.start]} />
      <DashedLine style={styles.line} />
      <View style={[styles.notch, styles.end]} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', height: 26, marginHorizontal: -24 },
  line: { flex: 1, overflow: 'hidden', marginHorizontal: 6 },
  notch: { width: 13, height: 26, backgroundColor: primaryTheme.color.gray6 },
  start: { borderTopEndRadius: 13, borderBottomEndRadius: 13 },
  end: { borderTopStartRadius: 13, borderBottomStartRadius: 13 },
});
