import { StyleSheet, View } from 'react-native';
import { CheckIcon } from '@/ui/icons/CheckIcon';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props {
  /** What the user agrees to */
  children: string;
  checked: boolean;
  onPress: () => void;
  disabled?: boolean;
  /** A white box with a small blue mark in place of a blue one with a white mark */
  light?: boolean;
}

export function ConsentCheckBox({ children, checked, onPress, disabled = false, light = false }: Props) {
  return (
    <Touchable
      accessibilityRole="checkbox"
      accessibilityLabel={children}
      aria-checked={checked}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.box, { borderRadius: light ? 2 : 6 }, checked && !light && styles.filled]}>
        {checked && (
          <View style={styles.mark}>
            <CheckIcon size={light ? 16 : 22} color={light ? '#2F8CAE' : '#FFFFFF'} />
          </View>
        )}
      </View>
      <ThemedText color={disabled ? 'gray4' : 'gray2'} size="m1" weight="bold" style={styles.text}>
        {children}
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 10, paddingBottom: 4 },
  box: {
    width: 24,
    height: 24,
    borderWidth: 1,
    borderColor: '#F2F2F2',
    padding: 2,
    marginTop: 6,
    marginStart: 9,
    marginEnd: 8,
    backgroundColor: '#ffffff',
  },
  filled: { backgroundColor: '#54A1C5' },
  // The mark is as large as the box: it lies over its border.
  mark: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, marginTop: 6 },
});
