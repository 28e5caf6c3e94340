import { StyleSheet, View } from 'react-native';
import type { FontSizeToken } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

/** The comment of an answered card, under a short rule; nothing for an empty one. */
export function AnsweredComment({ children, size }: { children: string; size?: FontSizeToken }) {
  if (!children) return null;
  return (
    <>
      <View style={styles.rule} />
      <ThemedText color="white" size={size}>
        {children}
      </ThemedText>
    </>
  );
}

const styles = StyleSheet.create({
  rule: { width: 24, height: 1, marginVertical: 8, backgroundColor: '#fff' },
});
