import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

interface Props {
  /** What the button does, for people who can't see its icon */
  label: string;
  onPress?: () => void;
  /** Off for a circle that lies flat on its bar */
  shadow?: boolean;
  testID?: string;
  /** The icon */
  children: ReactNode;
}

export function RoundIconButton({ label, onPress, shadow = true, testID, children }: Props) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      testID={testID}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.target}
    >
      <View style={[styles.circle, shadow && styles.shadow]}>{children}</View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // 44 px to touch, in the place of the circle
  target: { padding: 1, margin: -1 },
  circle: {
    width: 42,
    height: 42,
    borderRadius: 21,
    backgroundColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
  },
  shadow: { boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)' },
});
