import { Image, StyleSheet, View } from 'react-native';
import { FloatingHeader } from './FloatingHeader';

interface Props {
  uri: string;
  onClose: () => void;
}

/** One picture, from the device or a server, as large as the screen allows. */
export function FullPicture({ uri, onClose }: Props) {
  return (
    <View style={styles.screen}>
      <Image source={{ uri }} style={styles.picture} resizeMode="contain" />
      <FloatingHeader statusBarColor="white" close={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  picture: { position: 'absolute', top: 100, bottom: 40, left: 0, right: 0 },
});
