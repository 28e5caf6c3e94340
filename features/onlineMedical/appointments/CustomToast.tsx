import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ThemedText } from '@/ui/ThemedText';
import { useAnnounced } from '@/ui/useAnnounced';

const typeColors = { success: '#4CAF50', error: '#F44336', warning: '#FFC107', info: '#2196F3' };

interface Props {
  message?: string;
  /** Each change to true shows it once. */
  visible: boolean;
  /** Milliseconds until it slides out */
  timeout?: number;
  /** Called when it has slid out. */
  onHide?: () => void;
  type?: keyof typeof typeColors;
  position?: 'top' | 'bottom';
  /** In place of the message */
  customContent?: ReactNode;
  /** In place of the colour of the type */
  backgroundColor?: string;
}

/** A short notice that slides in over the screen and leaves by itself. */
export function CustomToast({
  message,
  visible,
  timeout = 2000,
  onHide,
  type = 'info',
  position = 'bottom',
  customContent,
  backgroundColor = typeColors[type],
}: Props) {
  const insets = useSafeAreaInsets();
  const away = position === 'bottom' ? 100 : -100;
  const [offset] = useState(() => new Animated.Value(away));
  const slide = useEffectEvent((toValue: number, onEnd?: () => void) =>
    Animated.timing(offset, { toValue, duration: 300, useNativeDriver: Platform.OS !== 'web' }).start(
      ({ finished }) => finished && onEnd?.(),
    ),
  );
  const hide = useEffectEvent(() => slide(away, onHide));
  useEffect(() => {
    if (!visible) return;
    slide(0);
    const timer = setTimeout(hide, timeout);
    return () => clearTimeout(timer);
  }, [visible, timeout]);

  useAnnounced(visible ? message : undefined);

  if (!visible) return null;
  const place =
    position === 'top' ? { top: insets.top } : { bottom: insets.bottom + (Platform.OS === 'ios' ? 0 : 16) };
  return (
    <Animated.View
      accessibilityRole="alert"
      style={[styles.toast, place, { backgroundColor, transform: [{ translateY: offset }] }]}
    >
      {customContent ?? (
        <ThemedText weight="bold" color="white">
          {message}
        </ThemedText>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    left: '5%',
    width: '90%',
    padding: 16,
    borderRadius: 12,
    alignItems: 'center',
    zIndex: 9999,
  },
});
