import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { ThemedText } from './ThemedText';

/** A button that is only its text, as on the picker cards. */
export function TextButton({ children, style, ...touchableProps }: TouchableOpacityProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      {...touchableProps}
      style={[styles.area, style]}
    >
      <ThemedText color="primary">{children}</ThemedText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { minHeight: 44, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 10 },
});
