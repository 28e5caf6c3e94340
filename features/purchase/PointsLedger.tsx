import { StyleSheet, View } from 'react-native';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { totalOf, type LedgerRow } from './ledger';

/** What the consultation costs, and the points that are left then. */
export function PointsLedger({ rows }: { rows: readonly LedgerRow[] }) {
  const total = totalOf(rows);
  const isShort = total < 0;
  return (
    <View>
      {rows.map(({ label, value }) => (
        <View key={label} style={styles.row}>
          <ThemedText color="gray2">{label}</ThemedText>
          <ThemedText color={value < 0 ? 'red' : 'gray2'}>{value}pt</ThemedText>
        </View>
      ))}
      <View style={styles.rule} />
      <View style={styles.row}>
        <ThemedText weight="bold" color={isShort ? 'red' : 'gray2'}>
          ポイント残高
        </ThemedText>
        <ThemedText weight="bold" color={isShort ? 'red' : 'gray2'}>
          {total}pt
        </ThemedText>
      </View>
      {isShort && (
        <ThemedText size="s3" color="red">
          ※ポイントを購入してください
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 6 },
  rule: { height: 1, marginVertical: 6, backgroundColor: primaryTheme.color.gray5 },
});
