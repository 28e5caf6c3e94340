import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  /** The component and the state it is shown in */
  name: string;
  /** Lays the children side by side. */
  row?: boolean;
  /** The ground that the component usually stands on */
  ground?: string;
  children: ReactNode;
}

export function Sample({ name, row = false, ground, children }: Props) {
  return (
    <View>
      <ThemedText size="s3" color="gray13">
        {name}
      </ThemedText>
      <View style={[styles.box, row && styles.row, ground ? { backgroundColor: ground, padding: 12 } : null]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, paddingTop: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
