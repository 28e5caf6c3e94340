import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLogo } from '@/ui/AppLogo';
import { ThemedText } from '@/ui/ThemedText';

const dots = ' • • •';

/** Until the members of the account are there, nothing can be offered but the way to the log-out. */
export function HomeLoading({ text }: { text: string }) {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setCount((before) => (before % dots.length) + 1), 300);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.page}>
      <ThemedText color="blue" letterSpacing={1} align="center" accessibilityLabel={text}>
        {text + dots.slice(0, count)}
      </ThemedText>
      <AppLogo width={98} height={52} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
