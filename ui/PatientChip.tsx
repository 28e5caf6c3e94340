import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AvatarImage } from './AvatarPicture';
import { ChatAvatar } from './ChatAvatar';
import { ThemedText } from './ThemedText';

export function PatientChip({ children, icon }: { children?: ReactNode; icon: AvatarImage }) {
  return (
    <View style={styles.row}>
      <ChatAvatar icon={icon} />
      <ThemedText weight="bold" size="m1" style={styles.name}>
        {children}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  // Phones would measure it as if the picture took no room.
  name: { flexShrink: 1 },
});
