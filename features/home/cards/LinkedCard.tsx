import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { primaryTheme } from '@/ui/theme';

interface Props {
  /** What a screen reader calls the card */
  title: string;
  onPress: () => void;
  /** Takes no touches, but for what has a way of its own. */
  children: ReactNode;
}

/** A white card that leads somewhere as a whole, and may hold buttons that lead elsewhere. */
export const LinkedCard = ({ title, onPress, children }: Props) => (
  <View style={styles.card}>
    {/* Beside its content in the tree: a button inside a button is none to a screen reader. */}
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: {
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderRadius: primaryTheme.cornerRadius.l,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
});
