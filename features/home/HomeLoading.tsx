import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { AppLogo } from '@/ui/AppLogo';
import { ThemedText } from '@/ui/ThemedText';

const dots = ' • • •';
/** ms */
const tick = 300;
/** After so long, ms, something is wrong, though it is still being tried. */
const patience = 15_000;

/** Until the members of the account are there, nothing can be offered but the way to the log-out. */
export function HomeLoading({ text }: { text: string }) {
  const [count, setCount] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setCount((before) => before + 1), tick);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.page}>
      <ThemedText color="blue" letterSpacing={1} align="center" accessibilityLabel={text}>
        {text + dots.slice(0, count % (dots.length + 1))}
      </ThemedText>
      <AppLogo width={98} height={52} />
      {count * tick > patience && (
        <ThemedText color="gray2" align="center" accessibilityRole="alert">
          {IMLocalized('txt_server_title')}
        </ThemedText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
