import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { ThemedText } from '@/ui/ThemedText';

/** A button that is only its text, as on the picker cards. */
export function TextButton({ children, style, ...touchableProps }: TouchableOpacityProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      {...touchableProps}
      style={[{ paddingVertical: 8, paddingHorizontal: 10 }, style]}
    >
      <ThemedText color="primary">{children}</ThemedText>
    </TouchableOpacity>
  );
}
