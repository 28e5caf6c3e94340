import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { isUploading } from '@/platform/http';
import { Spinner } from './Spinner';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { useAnnounced } from './useAnnounced';

/**
 * Covers the screen, and takes its touches and the keyboard away, while something runs. Photos take minutes over a slow
 * network, and whoever closes the app meanwhile loses them: the user is told to wait.
 */
export function BusyOverlay() {
  const [isLong, setLong] = useState(false);
  const request = isLong ? IMLocalized('txt_uploading') : undefined;
  useAnnounced(request);
  useEffect(() => {
    Keyboard.dismiss();
    const timer = setInterval(() => setLong(isUploading()), 4000);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.overlay}>
      <Spinner size="large" color="#4f4f4f" />
      {request && (
        <ThemedText accessibilityRole="alert" weight="bold" align="center" style={styles.request}>
          {request}
        </ThemedText>
      )}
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
  request: {
    margin: 16,
    padding: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.white,
  },
});
