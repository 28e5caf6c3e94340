import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  label: string;
  /** The value */
  children: ReactNode;
}

export function LabelValueRow({ label, children }: Props) {
  return (
    <View style={styles.row}>
      <ThemedText size="m1" color="gray3" style={styles.label}>
        {label}
      </ThemedText>
      <ThemedText size="m1" color="gray2" weight="bold" align="right" style={styles.value}>
        {children}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  // A long address takes all the room that its label leaves, but none of the label's.
  label: { maxWidth: '50%' },
  value: { flex: 1, minWidth: 0 },
});
