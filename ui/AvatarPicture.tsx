import { StyleSheet, View } from 'react-native';
import { FadeInImage } from './FadeInImage';
import { IconSelector, type IconType } from './IconSelector';

/** A picture by its address, or an icon in its stead */
export type AvatarImage = { uri?: string } | IconType;

interface Props {
  image?: AvatarImage;
  /** Width and height of the picture, px */
  size: number;
  borderRadius: number;
  iconSize: number;
}

/** The face of an avatar, whatever its frame: the picture, or a white icon on grey. */
export function AvatarPicture({ image, size, borderRadius, iconSize }: Props) {
  const frame = { width: size, height: size, borderRadius };
  if (typeof image === 'object') return <FadeInImage source={image} style={frame} />;
  return (
    <View style={[styles.ground, frame]}>
      <IconSelector type={image} size={iconSize} color="white" />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: '#e0e0e0', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
