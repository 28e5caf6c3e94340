import { StyleSheet } from 'react-native';
import { CheckBox } from '@/ui/CheckBox';
import { Divider } from '@/ui/Divider';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  isActive: boolean;
  /** One of several that exclude each other */
  single?: boolean;
  disabled: boolean;
  onPress: () => void;
  children: string;
}

export function OptionRow({ isActive, single = false, disabled, onPress, children }: Props) {
  return (
    <>
      <Touchable
        accessibilityRole={single ? 'radio' : 'checkbox'}
        aria-label={children}
        aria-checked={isActive}
        disabled={disabled}
        onPress={onPress}
        style={styles.row}
      >
        <CheckBox single={single} isActive={isActive} />
        <ThemedText weight="bold" color={isActive ? 'primary' : 'gray2'} style={styles.text}>
          {children}
        </ThemedText>
      </Touchable>
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 10 },
  text: { flex: 1 },
});
