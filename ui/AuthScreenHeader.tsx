import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { DescriptionText } from './DescriptionText';
import { SectionTitle } from './SectionTitle';
import { ThemedText } from './ThemedText';

export interface AuthScreenHeaderProps {
  comment: string;
  image: ImageSourcePropType;
  title: string;
  /** Passages between "**" marks are highlighted. */
  description: string;
}

/** The head of a screen that asks for one thing: why, a picture, and what to enter. */
export function AuthScreenHeader({ comment, image, title, description }: AuthScreenHeaderProps) {
  return (
    <View>
      <ThemedText color="gray2" size="s3" align="center" letterSpacing={1} style={styles.comment}>
        {comment}
      </ThemedText>
      <Image source={image} style={styles.image} resizeMode="contain" accessible={false} aria-hidden />
      <SectionTitle hasSquare={false} color="gray2">
        {title}
      </SectionTitle>
      <DescriptionText>{description}</DescriptionText>
    </View>
  );
}

const styles = StyleSheet.create({
  // Clear of the back button, which stands at the same height.
  comment: { marginBottom: 8, marginHorizontal: 28 },
  image: { width: 221, alignSelf: 'center', marginBottom: 32 },
});
