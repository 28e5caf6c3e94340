import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarPicture, type AvatarImage } from '@/ui/AvatarPicture';
import { heading } from '@/ui/heading';
import { textContent } from '@/ui/textContent';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  icon: AvatarImage;
  /** The condition's name */
  children?: ReactNode;
}

/** The heading of question screens. */
export function DiseaseTitle({ icon, children }: Props) {
  return (
    <View style={styles.column} {...heading(textContent(children))}>
      <View style={styles.tile}>
        <AvatarPicture image={icon} size={48} borderRadius={12} iconSize={24} />
      </View>
      <ThemedText align="center">{children}</ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', marginBottom: 24 },
  tile: { marginBottom: 8, borderRadius: 12, backgroundColor: '#e0e0e0', overflow: 'hidden' },
});
