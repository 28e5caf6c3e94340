import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { Gradient, type GradientPreset } from './Gradient';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props extends TouchableOpacityProps {
  isActive?: boolean;
  /** The look while another tab is active */
  color: GradientPreset;
}

export function TabButton({ isActive = false, color, children, style, ...touchableProps }: Props) {
  return (
    <Touchable
      accessibilityRole="tab"
      aria-selected={isActive}
      {...touchableProps}
      style={[styles.button, style]}
    >
      <Gradient color={isActive ? 'primary' : color} style={styles.face}>
        <ThemedText weight="bold" color={isActive ? 'white' : 'primary'} align="center">
          {children}
        </ThemedText>
      </Gradient>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 0, margin: 3 },
  face: { alignItems: 'center', paddingVertical: 5, borderRadius: 16 },
});
