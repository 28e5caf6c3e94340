import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import type { AvatarImage } from './AvatarPicture';
import { FuriText } from './FuriText';
import { IconSelector, type IconType } from './IconSelector';
import { ShadowAvatar } from './ShadowAvatar';
import { StatusBadge } from './StatusBadge';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props {
  title?: string;
  /** Small, above the title */
  name?: string;
  /** Small, below the title */
  subtitle?: string;
  /** A strip across the bottom that asks for the user's attention */
  notification?: string;
  icon?: IconType;
  /** Goes before `icon` */
  image?: AvatarImage;
  /** Goes before both */
  iconPng?: ImageSourcePropType;
  isShowFuri?: boolean;
  onPress?: () => void;
}

/** A card that leads to another screen. */
export function MenuRow({
  title,
  name,
  subtitle,
  notification,
  isShowFuri = false,
  onPress,
  ...picture
}: Props) {
  return (
    <Touchable
      style={styles.card}
      accessibilityLabel={[name, title, subtitle, notification].filter(Boolean).join(' ')}
      onPress={onPress}
    >
      <View style={styles.panel}>
        <View style={styles.row}>
          <View style={[styles.picture, !!picture.icon && styles.icon]}>
            <Picture {...picture} />
          </View>
          <View style={styles.texts}>
            {!!name && (
              <ThemedText size="s3" color="gray4">
                {name}
              </ThemedText>
            )}
            <FuriText size="m1" weight="bold" showFuri={isShowFuri}>
              {title}
            </FuriText>
            {!!subtitle && (
              <ThemedText size="s3" color="gray4">
                {subtitle}
              </ThemedText>
            )}
          </View>
          <View style={styles.chevron}>
            <ChevronRightIcon size={22} color="#4f4f4f" />
          </View>
        </View>
        {!!notification && <StatusBadge color="red">{notification}</StatusBadge>}
      </View>
    </Touchable>
  );
}

function Picture({ iconPng, image, icon }: Pick<Props, 'iconPng' | 'image' | 'icon'>) {
  if (iconPng) return <Image source={iconPng} style={styles.bitmap} />;
  if (image) return <ShadowAvatar size={32} image={image} />;
  return <IconSelector type={icon} size={22} color="#4f4f4f" />;
}

const { m: cornerRadius } = primaryTheme.cornerRadius;

const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderRadius: cornerRadius,
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  panel: { borderRadius: cornerRadius, overflow: 'hidden', backgroundColor: primaryTheme.color.white },
  row: { flexDirection: 'row', padding: 18 },
  picture: { marginEnd: 12, alignItems: 'center', alignSelf: 'flex-start' },
  // Three icons have a size of their own: the titles of a list begin at one line all the same.
  icon: { minWidth: 24 },
  bitmap: { width: 26, height: 26 },
  texts: { flex: 1 },
  chevron: { alignSelf: 'center' },
});
