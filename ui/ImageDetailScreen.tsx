import { Image, StyleSheet, View } from 'react-native';
import { goBack, type ScreenProps } from '@/app/navigation';
import { FloatingHeader } from './FloatingHeader';

/** One picture, from the device or a server, as large as the screen allows. */
export function ImageDetailScreen({ route }: ScreenProps<'ImageDetailScreen'>) {
  return (
    <View style={styles.screen}>
      <Image source={{ uri: route.params.uri }} style={styles.picture} resizeMode="contain" />
      <FloatingHeader statusBarColor="white" close={goBack} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'black' },
  picture: { position: 'absolute', top: 100, bottom: 40, left: 0, right: 0 },
});
