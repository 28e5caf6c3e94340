import { StyleSheet, View, type ViewProps } from 'react-native';
import { AvatarPicture, type AvatarImage } from './AvatarPicture';
import { Touchable } from './Touchable';

interface Props extends ViewProps {
  size: number;
  image?: AvatarImage;
  /** Only a picture can be pressed, not the icon in its stead. */
  onPress?: () => void;
}

export function ShadowAvatar({ size, image, onPress, style, ...circleProps }: Props) {
  const circle = [styles.circle, { width: size, height: size, borderRadius: size / 2 }, style];
  const picture = (
    <AvatarPicture
      image={image}
      size={size - 6}
      borderRadius={(size - 6) / 2}
      iconSize={Math.floor(size * 0.6)}
    />
  );
  return onPress && typeof image === 'object' ? (
    <Touchable accessibilityRole="imagebutton" onPress={onPress} {...circleProps} style={circle}>
      {picture}
    </Touchable>
  ) : (
    <View {...circleProps} style={circle}>
      {picture}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    backgroundColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 3px 5px rgba(0, 0, 0, 0.1)',
  },
});
