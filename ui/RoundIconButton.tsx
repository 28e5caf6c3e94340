import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from './Touchable';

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
    <Touchable accessibilityLabel={label} testID={testID} onPress={onPress} style={styles.target}>
      <View style={[styles.circle, shadow && styles.shadow]}>{children}</View>
    </Touchable>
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
