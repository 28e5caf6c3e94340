import { StyleSheet, View } from 'react-native';
import type { AvatarImage } from './AvatarPicture';
import { FadeInImage } from './FadeInImage';
import { IconSelector } from './IconSelector';

/** The small round picture beside a name. */
export function ChatAvatar({ icon }: { icon: AvatarImage }) {
  return (
    <View style={styles.circle}>
      {typeof icon === 'object' ? (
        <FadeInImage source={icon} style={styles.picture} />
      ) : (
        <IconSelector type={icon} size={32} color="white" />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 30,
    height: 30,
    borderRadius: 15,
    backgroundColor: '#e0e0e0',
    alignItems: 'center',
    overflow: 'hidden',
  },
  picture: { width: 32, height: 32, borderRadius: 8 },
});
