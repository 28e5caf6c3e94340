import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

/** Leaves a question without an answer. */
export function SkipButton({ style, ...touchableProps }: TouchableOpacityProps) {
  return (
    <Touchable {...touchableProps} style={[styles.area, style]}>
      <ThemedText underline weight="bold" color="gray4" size="m1">
        スキップ
      </ThemedText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // A link's height is too little for a thumb; the margin takes the added area out of the layout again.
  area: { paddingVertical: 12, paddingHorizontal: 24, marginVertical: -12 },
});
