import { View } from 'react-native';
import { ThemedText } from './ThemedText';

/** A validation message, close under the field that it speaks of. */
export function FormErrorText({ children }: { children?: string }) {
  return (
    <View style={{ marginTop: -8, marginBottom: 8 }} accessibilityRole="alert">
      <ThemedText color="red" size="s3">
        {children}
      </ThemedText>
    </View>
  );
}
