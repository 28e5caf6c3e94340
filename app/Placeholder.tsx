import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/ThemedText';

/** Stands for a screen whose feature is still to come. */
export function Placeholder() {
  return (
    <View style={styles.page}>
      <ThemedText align="center">この画面は準備中です。</ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 32, backgroundColor: '#fff' },
});
