import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

interface Props {
  children?: ReactNode;
  onPress?: () => void;
  narrow?: boolean;
  disabled?: boolean;
  /** The row is one of several choices, and this tells whether it is the chosen one. */
  checked?: boolean;
}

export function PressableRow({ children, onPress, narrow = false, disabled, checked }: Props) {
  const padding = { paddingVertical: narrow ? 8 : 16 };
  if (!onPress) return <View style={padding}>{children}</View>;
  return (
    <TouchableOpacity
      accessibilityRole={checked === undefined ? 'button' : 'radio'}
      aria-checked={checked}
      activeOpacity={0.8}
      disabled={disabled}
      onPress={onPress}
      style={padding}
    >
      {children}
    </TouchableOpacity>
  );
}
