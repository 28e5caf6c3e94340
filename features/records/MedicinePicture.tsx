import { StyleSheet, View } from 'react-native';
import { FadeInImage } from '@/ui/FadeInImage';
import { CapsuleIcon } from '@/ui/icons/CapsuleIcon';
import { pictureUrl } from '@/ui/pictureUrl';

export function MedicinePicture({ picture }: { picture?: string }) {
  const uri = pictureUrl(picture);
  if (uri) return <FadeInImage source={{ uri }} style={styles.picture} />;
  return (
    <View style={[styles.picture, styles.standIn]}>
      <CapsuleIcon size={32} color="#bdbdbd" />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 75, height: 45, resizeMode: 'contain' },
  standIn: { alignItems: 'center', justifyContent: 'center' },
});
