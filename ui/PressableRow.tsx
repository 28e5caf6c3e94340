import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

interface Props {
  children?: ReactNode;
  onPress?: () => void;
  narrow?: boolean;
  disabled?: boolean;
}

export function PressableRow({ children, onPress, narrow = false, disabled }: Props) {
  const padding = { paddingVertical: narrow ? 8 : 16 };
  if (!onPress) return <View style={padding}>{children}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={padding}
    >
      {children}
    </TouchableOpacity>
  );
}
