import { View } from 'react-native';
import type { ScreenProps } from '@/app/navigation';
import { WebPage } from '@/platform/WebPage';

/** A web page over the whole screen, left with the system's back action. */
export function WebviewFullModal({ route }: ScreenProps<'WebviewFullModal'>) {
  return (
    <View style={{ flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.5)' }}>
      <WebPage source={{ uri: route.params.uri }} />
    </View>
  );
}
