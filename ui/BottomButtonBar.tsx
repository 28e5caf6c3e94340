import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { device } from '@/platform/device';
import { useButtonLayout } from './buttonBar';
import { FuriText } from './FuriText';
import { Gradient, type GradientPreset } from './Gradient';
import { IconSelector, type IconType } from './IconSelector';
import { Spinner } from './Spinner';
import { textContent } from './textContent';
import { Touchable } from './Touchable';

interface Props {
  /** The title */
  children?: ReactNode;
  /** A smaller line under the title */
  label?: string;
  icon?: IconType;
  color?: GradientPreset;
  /** The bar is wanted; any value but nothing, false, 0 and "" counts as yes. */
  isActive?: unknown;
  /** The bar waits below the screen until it is wanted, then slides in and stays. */
  animationEnabled?: boolean;
  disable?: boolean;
  isLoading?: boolean;
  onPress?: () => void;
  isShowFuri?: boolean;
}

const hiddenBy = 90;

/** The full-width action at the bottom edge of a screen. */
export function BottomButtonBar({
  children,
  label,
  icon,
  color = 'primary',
  isActive = false,
  animationEnabled = true,
  disable = false,
  isLoading = false,
  onPress,
  isShowFuri = false,
}: Props) {
  const insets = useSafeAreaInsets();
  const onLayout = useButtonLayout(-insets.bottom);
  const wanted = Boolean(isActive);
  const [offset] = useState(() => new Animated.Value(hiddenBy));
  const [hasSlidIn, setHasSlidIn] = useState(wanted);
  if (wanted && !hasSlidIn) setHasSlidIn(true);

  useEffect(() => {
    if (!hasSlidIn || !animationEnabled) return;
    Animated.timing(offset, { toValue: 0, duration: 300, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [animationEnabled, hasSlidIn, offset]);

  const title = textContent(children);
  const isWaiting = animationEnabled && !hasSlidIn;
  return (
    <Animated.View
      aria-hidden={isWaiting}
      onLayout={onLayout}
      style={[styles.bar, { transform: [{ translateY: animationEnabled ? offset : 0 }] }]}
    >
      <Touchable
        accessibilityLabel={[title, label].filter(Boolean).join(' ')}
        accessibilityState={{ disabled: disable || isLoading, busy: isLoading }}
        focusable={!isWaiting}
        disabled={disable || isLoading}
        onPress={onPress}
        style={styles.button}
      >
        <Gradient
          color={disable ? 'disabled' : color}
          style={[styles.face, { paddingBottom: insets.bottom + (device.os === 'android' ? 24 : 8) }]}
        >
          {isLoading ? (
            <Spinner size={18} color="#fff" />
          ) : (
            <View style={styles.content}>
              {icon && (
                <View style={styles.icon}>
                  <IconSelector type={icon} size={20} color="white" />
                </View>
              )}
              <View style={styles.texts}>
                <FuriText
                  text={title}
                  size="m3"
                  color="white"
                  weight="bold"
                  align="center"
                  showFuri={isShowFuri}
                />
                {label ? <FuriText text={label} color="white" align="center" showFuri={isShowFuri} /> : null}
              </View>
            </View>
          )}
        </Gradient>
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, width: '100%' },
  button: { width: '100%', borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: 'hidden' },
  face: { paddingTop: 24, paddingHorizontal: 16, alignItems: 'center' },
  content: { flexDirection: 'row', alignItems: 'flex-end' },
  icon: { marginEnd: 8 },
  texts: { flexShrink: 1, alignItems: 'center' },
});
