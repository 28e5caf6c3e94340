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
      <ThemedText size="m1" color="gray3" style={styles.half}>
        {label}
      </ThemedText>
      <ThemedText size="m1" color="gray2" weight="bold" align="right" style={styles.half}>
        {children}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // In a browser a long address would otherwise take the room of its label.
  half: { flex: 1, minWidth: 0 },
});
