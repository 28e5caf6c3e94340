import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { CloseIcon } from './icons/CloseIcon';
import { pictureUrl } from './pictureUrl';
import { primaryTheme } from './theme';
import { Touchable } from './Touchable';
import { UploadTile } from './UploadTile';

interface Props {
  /** What the photo shows, for screen readers */
  label: string;
  /** From the server or the device */
  picture?: string | null;
  onAdd: () => void;
  onRemove: () => void;
  /** Gets the address of the picture. */
  onOpen?: (uri: string) => void;
  /** What the empty place says, where the screen has its own words */
  upload?: string;
  /** Gives the tile its size. */
  style?: StyleProp<ViewStyle>;
}

/** The place of one photo: empty it can be filled, filled it can be looked at and emptied. */
export function PhotoTile({ label, picture, onAdd, onRemove, onOpen, upload, style }: Props) {
  const uri = pictureUrl(picture);
  if (!uri) {
    return (
      <UploadTile
        accessibilityLabel={`${label} ${upload ?? IMLocalized('upload')}`}
        text={upload}
        onPress={onAdd}
        style={style}
      />
    );
  }
  return (
    <View style={style}>
      <Touchable
        accessibilityLabel={label}
        disabled={!onOpen}
        onPress={() => onOpen?.(uri)}
        style={styles.picture}
      >
        <Image source={{ uri }} resizeMethod="resize" resizeMode="contain" style={styles.picture} />
      </Touchable>
      <Touchable
        accessibilityLabel={`${label} ${IMLocalized('txt_delete')}`}
        hitSlop={12}
        onPress={onRemove}
        style={styles.remove}
      >
        <CloseIcon color="gradient" size={13} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%', borderRadius: primaryTheme.cornerRadius.s },
  remove: {
    position: 'absolute',
    top: -10,
    end: -10,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#fff',
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)',
  },
});
