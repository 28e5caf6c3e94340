import { View } from 'react-native';
import { ThemedText } from './ThemedText';
import { useAnnounced } from './useAnnounced';

/** A validation message, close under the field that it speaks of. */
export function FormErrorText({ children }: { children?: string }) {
  useAnnounced(children);
  return (
    <View style={{ marginTop: -8, marginBottom: 8 }} accessibilityRole="alert">
      <ThemedText color="red" size="s3">
        {children}
      </ThemedText>
    </View>
  );
}
