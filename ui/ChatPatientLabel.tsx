import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AvatarImage } from './AvatarPicture';
import { ChatAvatar } from './ChatAvatar';
import { ThemedText } from './ThemedText';

interface Props {
  icon: AvatarImage;
  /** The name */
  children?: ReactNode;
}

/** Whom a check is about. */
export function ChatPatientLabel({ icon, children }: Props) {
  return (
    <View style={styles.row}>
      <ChatAvatar icon={icon} />
      <ThemedText weight="bold" size="s3" style={styles.name}>
        {children}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  name: { marginTop: 2, flexShrink: 1 },
});
