import { StyleSheet, View } from 'react-native';
import { FieldLabel } from '@/ui/FieldLabel';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** A value that can't be changed here, under its name. */
export function ShownValue({ label, children }: { label: string; children?: string }) {
  return (
    <View style={styles.field}>
      <FieldLabel color="gray2">{label}</FieldLabel>
      <View style={styles.box}>
        <ThemedText weight="bold" color="gray2">
          {/* An empty one keeps its height. */}
          {children || '　'}
        </ThemedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  field: { marginBottom: 16 },
  box: { padding: 14, borderRadius: primaryTheme.cornerRadius.m, backgroundColor: primaryTheme.color.gray6 },
});
