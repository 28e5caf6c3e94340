import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { GradientButton } from '@/ui/GradientButton';
import { PencilIcon } from '@/ui/icons/PencilIcon';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

/** A heading of the medical history with what belongs under it. */
export function Section({ title, children }: { title: TextKey; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <ThemedText weight="bold" size="m3" color="gray2" accessibilityRole="header" style={styles.title}>
        {IMLocalized(title)}
      </ThemedText>
      {children}
    </View>
  );
}

export function NotRegistered() {
  return (
    <ThemedText color="gray3" align="center" style={styles.none}>
      {IMLocalized('txt_not_register')}
    </ThemedText>
  );
}

export function AddButton({ children, onPress }: { children: string; onPress: () => void }) {
  return (
    <GradientButton icon="plus" onPress={onPress} style={styles.add}>
      {children}
    </GradientButton>
  );
}

/** A record, line by line, that can be corrected. */
export function RecordRow({ lines, onEdit }: { lines: readonly string[]; onEdit: () => void }) {
  return (
    <View style={styles.row}>
      <View style={styles.lines}>
        {lines.map((line) => (
          <ThemedText key={line} color="gray2">
            {line}
          </ThemedText>
        ))}
      </View>
      <Touchable
        accessibilityLabel={`${IMLocalized('txt_edit_data')} ${lines[0]}`}
        onPress={onEdit}
        style={styles.edit}
      >
        <PencilIcon size={20} color="primary" />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 32 },
  title: { marginBottom: 8 },
  none: { marginVertical: 16 },
  add: { alignSelf: 'center', marginTop: 8 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  lines: { flex: 1 },
  // 44 px to touch
  edit: { padding: 12, marginEnd: -12 },
});
