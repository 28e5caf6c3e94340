import type { AvatarImage } from './AvatarPicture';
import type { IconType } from './IconSelector';
import { pictureUrl } from './pictureUrl';

/** The picture that the server names, or an icon where it names none. */
export function avatarImage(picture?: string | null, icon: IconType = 'user'): AvatarImage {
  const uri = pictureUrl(picture);
  return uri ? { uri } : icon;
}
