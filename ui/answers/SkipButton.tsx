import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { ThemedText } from '@/ui/ThemedText';

/** Leaves a question without an answer. */
export function SkipButton({ style, ...touchableProps }: TouchableOpacityProps) {
  return (
    <TouchableOpacity accessibilityRole="button" {...touchableProps} style={[styles.area, style]}>
      <ThemedText underline weight="bold" color="gray4" size="m1">
        スキップ
      </ThemedText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // A link's height is too little for a thumb; the margin takes the added area out of the layout again.
  area: { paddingVertical: 12, paddingHorizontal: 24, marginVertical: -12 },
});
