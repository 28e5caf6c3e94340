import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientButton, type GradientButtonProps } from '@/ui/GradientButton';

/** A wide button over the bottom of a screen; the content scrolls behind it. */
export function BottomFixedButton(props: GradientButtonProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.box, { bottom: bottom + 16 }]}>
      <GradientButton {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', left: '5%', width: '90%' },
});
