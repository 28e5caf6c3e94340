import { Image, StyleSheet, View } from 'react-native';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  /** What the field is for, for screen readers */
  label: string;
  value: string;
  /** Follows the field. */
  suffix?: string;
  disabled: boolean;
  onPress: () => void;
}

/** A value that a picker changes. */
export function PickerField({ label, value, suffix, disabled, onPress }: Props) {
  return (
    <View style={styles.row}>
      <Touchable
        accessibilityLabel={`${label} ${value}`}
        disabled={disabled}
        onPress={onPress}
        style={styles.field}
      >
        <ThemedText color="gray2" numberOfLines={1} style={styles.value}>
          {value}
        </ThemedText>
        <Image source={require('@/src/assets/images/consultations/arrow.png')} style={styles.arrow} />
      </Touchable>
      {suffix && <ThemedText color="gray2">{suffix}</ThemedText>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 8 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 50,
    paddingHorizontal: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  value: { flex: 1 },
  arrow: { width: 13, height: 8 },
});
