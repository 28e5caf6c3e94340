import { useRef, useState, type ReactNode } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { RotateIcon } from '@/ui/icons/RotateIcon';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

/** A card that turns upside down, for a person who stands opposite. */
export function TurningCard({ children }: { children: ReactNode }) {
  const [tilt] = useState(() => new Animated.Value(0));
  const [isTurned, setTurned] = useState(false);
  const isTurning = useRef(false);

  const turn = () => {
    if (isTurning.current) return;
    isTurning.current = true;
    setTurned(!isTurned);
    Animated.timing(tilt, {
      toValue: isTurned ? 0 : 1,
      duration: 500,
      easing: Easing.linear,
      useNativeDriver: Platform.OS !== 'web',
    }).start(() => {
      isTurning.current = false;
    });
  };
  const rotateX = tilt.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    // Two half turns, about either axis, make one in the plane of the screen: nothing is mirrored.
    <Animated.View
      style={[styles.block, { transform: [{ rotateX }, { rotateY: isTurned ? '180deg' : '0deg' }] }]}
    >
      <View style={styles.card}>{children}</View>
      <View style={styles.turn}>
        <Touchable
          accessibilityLabel={IMLocalized('txt_confirmation_code_flip')}
          onPress={turn}
          style={styles.button}
        >
          <RotateIcon size={24} color="darkblue" />
        </Touchable>
        <ThemedText size="s3" color="white" aria-hidden>
          {IMLocalized('txt_confirmation_code_flip')}
        </ThemedText>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { paddingTop: 21, paddingHorizontal: 8, paddingBottom: 12 },
  card: {
    paddingTop: 64,
    paddingBottom: 20,
    borderRadius: primaryTheme.cornerRadius.l,
    backgroundColor: primaryTheme.color.darkblue,
  },
  turn: { position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none' },
  button: {
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.2)',
  },
});
