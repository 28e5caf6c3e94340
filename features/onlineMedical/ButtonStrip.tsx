import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientButton, type GradientButtonProps } from '@/ui/GradientButton';

/** "Next" on the way to a booking, in every display language */
export const nextLabel = '次　へ';

/** The way on, at the foot of a screen. */
export function ButtonStrip({ size = 'x', ...button }: GradientButtonProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.strip, { paddingBottom: bottom + 16 }]}>
      <GradientButton size={size} {...button} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    paddingTop: 16,
    paddingHorizontal: 32,
    borderTopWidth: 1,
    borderColor: '#e0e0e0',
    backgroundColor: '#f2f2f2',
  },
});
