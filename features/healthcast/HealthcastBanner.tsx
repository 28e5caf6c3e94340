import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gradient } from '@/ui/Gradient';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  title: string;
  subtitle: string;
}

/** Lies behind the top of the page and scrolls with it. */
export function HealthcastBanner({ title, subtitle }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.banner, { marginTop: -top - 80, paddingTop: top + 80 }]}>
      <Gradient color="green3" style={styles.picture} />
      <ThemedText color="white" size="l2" weight="bold" align="center" accessibilityRole="header">
        {title}
      </ThemedText>
      <ThemedText color="white" weight="bold" align="center">
        {subtitle}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { paddingBottom: 16 },
  // Reaches behind what follows, however high large letters make the banner.
  picture: { position: 'absolute', top: 0, bottom: -141, start: -8, end: -8 },
});
