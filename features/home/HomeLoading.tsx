import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppLogo } from '@/ui/AppLogo';
import { Screen } from '@/ui/Screen';
import { ThemedText } from '@/ui/ThemedText';
import { TabHeader } from './TabHeader';

const dots = ' • • •';

/** Until the members of the account are there, nothing can be offered but the way to the log-out. */
export function HomeLoading({ text }: { text: string }) {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setCount((before) => (before % dots.length) + 1), 300);
    return () => clearInterval(timer);
  }, []);
  return (
    <Screen header={<TabHeader />}>
      <View style={styles.page}>
        <ThemedText color="blue" letterSpacing={1} align="center" accessibilityLabel={text}>
          {text + dots.slice(0, count)}
        </ThemedText>
        <AppLogo width={98} height={52} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
