import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  /** 106 px, halfway over the edge of the card */
  picture: ReactNode;
  name: string;
  children: ReactNode;
}

/** One hospital or drugstore. */
export function FacilityPage({ picture, name, children }: Props) {
  return (
    <Screen header={<FloatingHeader back close />} background="gray6">
      <ScrollContainer topHeader={90}>
        <View style={styles.card}>
          <View style={styles.picture}>{picture}</View>
          <ThemedText weight="bold" size="m3" align="center" accessibilityRole="header">
            {name}
          </ThemedText>
          {children}
        </View>
      </ScrollContainer>
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: 53, padding: 16, borderRadius: 16, backgroundColor: '#fff' },
  picture: { alignSelf: 'center', marginTop: -69, marginBottom: 12 },
});
