import {
  Image,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageSourcePropType,
} from 'react-native';
import { Gradient } from '@/ui/Gradient';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

export interface OnBoardingPageProps {
  color: 'primary' | 'red';
  title: string;
  description: string;
  image: ImageSourcePropType;
}

interface Props extends OnBoardingPageProps {
  /** Of the coloured band behind the picture, px */
  bandHeight: number;
}

/** Characters in a line of a title, which stays whole on small phones, too: some browsers draw each in whole pixels. */
const longestLine = 16;

export function OnBoardingPage({ color, title, description, image, bandHeight }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.page}>
      <Gradient color={color} style={[styles.band, { height: bandHeight }]}>
        <Image source={image} style={styles.picture} resizeMode="contain" accessible={false} aria-hidden />
      </Gradient>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.text}>
        <ThemedText
          color={color}
          size="l1"
          weight="bold"
          accessibilityRole="header"
          style={[
            styles.title,
            { fontSize: Math.min(primaryTheme.fontSize.l1, Math.floor((width - 44) / longestLine)) },
          ]}
        >
          {title}
        </ThemedText>
        <ThemedText color="gray2" size="m1">
          {description}
        </ThemedText>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: primaryTheme.color.gray6 },
  band: { alignItems: 'center', justifyContent: 'flex-end', marginBottom: 40, overflow: 'hidden' },
  picture: { width: 375, height: 310 },
  // Ends above the button, which stands over the page.
  scroll: { marginBottom: 98 },
  text: { paddingHorizontal: 32, paddingBottom: 8 },
  title: { marginBottom: 8, marginEnd: -20 },
});
