import { StyleSheet, View } from 'react-native';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { mediaTexts } from './answers/texts';
import type { AvatarImage } from './AvatarPicture';
import { FadeInImage } from './FadeInImage';
import { CameraBadgeIcon } from './icons/CameraBadgeIcon';
import { IconSelector } from './IconSelector';
import { Touchable } from './Touchable';

interface Props {
  /** A picture shows under the camera's sign, an icon behind it. */
  icon: AvatarImage;
  size: number;
  onPress: () => void;
}

/** A member's photo in an editor, where it can be replaced. */
export function PatientAvatar({ icon, size, onPress }: Props) {
  const { photo: label } = useScreenTexts(mediaTexts);
  const glyph = Math.floor(size * 0.6);
  const circle = { width: size - 6, height: size - 6, borderRadius: size / 2 };
  return (
    <View style={styles.row}>
      <Touchable accessibilityLabel={label} onPress={onPress}>
        {typeof icon === 'object' ? (
          <View style={styles.frame}>
            <View style={styles.dimmed}>
              <FadeInImage source={icon} style={styles.picture} />
            </View>
            <View>
              <CameraBadgeIcon color="white" size={40} />
            </View>
          </View>
        ) : (
          <View style={[styles.circle, circle]}>
            <IconSelector type={icon} size={glyph} color="#8e8e8e" />
            <View style={styles.glyph}>
              <CameraBadgeIcon color="white" size={glyph} />
            </View>
          </View>
        )}
      </Touchable>
    </View>
  );
}

const shadow = '0 3px 10px rgba(0, 0, 0, 0.3)';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginBottom: 24 },
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#d8d8d8', boxShadow: shadow },
  glyph: { position: 'absolute', transform: [{ translateY: 16 }] },
  frame: {
    width: 90,
    height: 90,
    borderRadius: 45,
    borderWidth: 3,
    borderColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#4f4f4f',
    boxShadow: shadow,
    overflow: 'hidden',
  },
  dimmed: { ...StyleSheet.absoluteFill, opacity: 0.7 },
  picture: { width: 84, height: 84 },
});
