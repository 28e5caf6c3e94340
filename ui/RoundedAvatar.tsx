import { AvatarPicture, type AvatarImage } from './AvatarPicture';
import { primaryTheme } from './theme';

export function RoundedAvatar({ image, size }: { image?: AvatarImage; size: number }) {
  return (
    <AvatarPicture
      image={image}
      size={size}
      borderRadius={primaryTheme.cornerRadius.m}
      iconSize={Math.floor(size * 0.6)}
    />
  );
}
