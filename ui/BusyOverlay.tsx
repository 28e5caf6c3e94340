import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { Spinner } from './Spinner';

/** Covers the screen, and takes its touches and the keyboard away, while something runs. */
export function BusyOverlay() {
  useEffect(() => Keyboard.dismiss(), []);
  return (
    <View style={styles.overlay}>
      <Spinner size="large" color="#4f4f4f" />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    // Over the top bar, whose buttons must wait too.
    zIndex: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
});
