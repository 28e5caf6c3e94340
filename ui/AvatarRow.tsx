import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconSelector, type IconType } from './IconSelector';
import { RoundedAvatar } from './RoundedAvatar';
import { ShadowAvatar } from './ShadowAvatar';
import { ThemedText } from './ThemedText';

interface Props {
  /** The name */
  children?: ReactNode;
  imageUri?: string | null;
  imageType?: 'round' | 'circle';
  /** Stands in the place of the picture. */
  icon?: IconType;
  /** At the right end */
  label?: string;
}

export function AvatarRow({ children, imageUri, imageType = 'round', icon, label }: Props) {
  const image = imageUri ? { uri: imageUri } : 'user';
  return (
    <View style={styles.row}>
      {icon ? (
        <IconSelector type={icon} size={16} color="gray2" />
      ) : imageType === 'circle' ? (
        <ShadowAvatar size={32} image={image} />
      ) : imageType === 'round' ? (
        <RoundedAvatar size={32} image={image} />
      ) : null}
      <ThemedText weight="bold" size="m1" color="gray2" style={styles.name}>
        {children}
      </ThemedText>
      {label ? (
        <ThemedText size="m1" color="primary" style={styles.label}>
          {label}
        </ThemedText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexGrow: 1, flexShrink: 1, marginStart: 8 },
  label: { flexShrink: 1, marginEnd: 12 },
});
