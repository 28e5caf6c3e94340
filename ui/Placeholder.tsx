import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { ThemedText } from '@/ui/ThemedText';

/** Stands for a screen whose feature is still to come. */
export function Placeholder({ header = <FloatingHeader back /> }: { header?: ReactNode }) {
  return (
    <View style={styles.page}>
      {header}
      <ThemedText align="center">この画面は準備中です。</ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', backgroundColor: '#fff' },
});
