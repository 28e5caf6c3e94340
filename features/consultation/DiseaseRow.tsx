import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AvatarImage } from '@/ui/AvatarPicture';
import { ChevronRightIcon } from '@/ui/icons/ChevronRightIcon';
import { RoundedAvatar } from '@/ui/RoundedAvatar';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  /** The condition's name */
  children: ReactNode;
  icon?: AvatarImage;
  /** Further entries stand under this one. */
  hasArrow?: boolean;
  /** An entry under another one has no picture. */
  subDisease?: boolean;
}

export function DiseaseRow({ children, icon, hasArrow = false, subDisease = false }: Props) {
  return (
    <View style={styles.row}>
      {!subDisease && <RoundedAvatar size={46} image={icon} />}
      <ThemedText weight="bold" style={styles.name}>
        {children}
      </ThemedText>
      {hasArrow && <ChevronRightIcon size={24} color="gray4" />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 46 },
  name: { flex: 1 },
});
