import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { Gradient } from '@/ui/Gradient';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props extends TouchableOpacityProps {
  /** Whether the button responds, whatever `disabled` says. */
  isActive?: boolean;
}

/** Confirms an answer. */
export function OkButton({ isActive = false, style, ...touchableProps }: Props) {
  return (
    <Touchable accessibilityLabel="OK" {...touchableProps} disabled={!isActive} style={[styles.ring, style]}>
      <Gradient color={isActive ? 'primary' : 'gray5'} style={styles.face}>
        <ThemedText color="white" weight="bold" size="m2" align="center">
          OK
        </ThemedText>
      </Gradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: '100%',
    padding: 3,
    borderRadius: 24,
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  face: { height: 42, borderRadius: 21, alignItems: 'center', justifyContent: 'center' },
});
