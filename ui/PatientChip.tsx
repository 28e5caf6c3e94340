import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AvatarImage } from './AvatarPicture';
import { FadeInImage } from './FadeInImage';
import { IconSelector } from './IconSelector';
import { ThemedText } from './ThemedText';

export function PatientChip({ children, icon }: { children?: ReactNode; icon: AvatarImage }) {
  return (
    <View style={styles.row}>
      <View style={styles.circle}>
        {typeof icon === 'object' ? (
          <FadeInImage source={icon} style={styles.picture} />
        ) : (
          <IconSelector type={icon} size={32} color="white" />
        )}
      </View>
      <ThemedText weight="bold" size="m1">
        {children}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  circle: {
    width: 30,
    height: 30,
    borderRadius: 15,
    marginTop: 5,
    marginEnd: 5,
    backgroundColor: '#e0e0e0',
    alignItems: 'center',
    overflow: 'hidden',
  },
  picture: { width: 32, height: 32, borderRadius: 8 },
});
