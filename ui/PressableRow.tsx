import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from './Touchable';

interface Props {
  children?: ReactNode;
  onPress?: () => void;
  narrow?: boolean;
  disabled?: boolean;
  /** The row is one of several choices, and this tells whether it is the chosen one. */
  checked?: boolean;
  /** The row shows and hides what follows it, and this tells whether that is in sight. */
  expanded?: boolean;
}

export function PressableRow({ children, onPress, narrow = false, disabled, checked, expanded }: Props) {
  const padding = { paddingVertical: narrow ? 8 : 16 };
  if (!onPress) return <View style={padding}>{children}</View>;
  return (
    <Touchable
      accessibilityRole={checked === undefined ? 'button' : 'radio'}
      aria-checked={checked}
      aria-expanded={expanded}
      disabled={disabled}
      onPress={onPress}
      style={padding}
    >
      {children}
    </Touchable>
  );
}
