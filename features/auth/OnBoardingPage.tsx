import { Image, ScrollView, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { Gradient } from '@/ui/Gradient';
import { ThemedText } from '@/ui/ThemedText';
import { primaryTheme } from '@/ui/theme';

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

export function OnBoardingPage({ color, title, description, image, bandHeight }: Props) {
  return (
    <View style={styles.page}>
      <Gradient color={color} style={[styles.band, { height: bandHeight }]}>
        <Image source={image} style={styles.picture} resizeMode="contain" accessible={false} aria-hidden />
      </Gradient>
      <ScrollView contentContainerStyle={styles.text}>
        <ThemedText
          color={color}
          size="l1"
          weight="bold"
          letterSpacing={-0.5}
          accessibilityRole="header"
          style={styles.title}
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
  // On low screens the text scrolls out from under the button.
  text: { paddingHorizontal: 32, paddingBottom: 110 },
  // Reaches into the margin, so that the longest lines stay whole on most phones.
  title: { marginBottom: 8, marginRight: -20 },
});
