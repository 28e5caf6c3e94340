import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useButtonLayout } from './buttonBar';
import { GradientButton, type GradientButtonProps } from './GradientButton';
import { ThemedText } from './ThemedText';
import { useAnnounced } from './useAnnounced';

interface Props extends GradientButtonProps {
  /** Stands over the button: why pressing it did not help */
  failure?: string;
}

/** A wide button over the bottom of a screen; the content scrolls behind it. */
export function BottomFixedButton({ failure, ...props }: Props) {
  useAnnounced(failure);
  const { bottom } = useSafeAreaInsets();
  const onLayout = useButtonLayout(16);
  return (
    <View onLayout={onLayout} style={[styles.box, { bottom: bottom + 16 }]}>
      {failure && (
        <ScrollView style={styles.failure}>
          <ThemedText size="m1" color="red" align="center" accessibilityRole="alert" style={styles.text}>
            {failure}
          </ThemedText>
        </ScrollView>
      )}
      <GradientButton {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', left: '5%', width: '90%' },
  // With large letters the whole of it would hide the page.
  failure: { maxHeight: 130, marginBottom: 8, borderRadius: 12, backgroundColor: '#fff' },
  text: { padding: 8 },
});
