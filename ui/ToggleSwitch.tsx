import { StyleSheet, View } from 'react-native';
import { primaryTheme, type FontWeightToken } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props {
  label: string;
  weight?: FontWeightToken;
  /** Stays until the owner changes it, so that a change that failed shows as it is. */
  value: boolean;
  disabled?: boolean;
  onChange: (value: boolean) => void;
}

export function ToggleSwitch({ label, weight = 'bold', value, disabled, onChange }: Props) {
  return (
    <View style={styles.row}>
      <ThemedText color="gray2" weight={weight} style={styles.label}>
        {label}
      </ThemedText>
      <Touchable
        accessibilityRole="switch"
        aria-label={label}
        aria-checked={value}
        disabled={disabled}
        onPress={() => onChange(!value)}
        style={[styles.track, value && styles.on]}
      >
        <View style={styles.knob} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
  track: {
    width: 52,
    height: 32,
    padding: 5,
    borderRadius: 16,
    alignItems: 'flex-start',
    backgroundColor: primaryTheme.color.gray5,
  },
  on: { alignItems: 'flex-end', backgroundColor: primaryTheme.color.primary },
  knob: { width: 22, height: 22, borderRadius: 11, backgroundColor: '#fff' },
});
