import { useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { ThemedText } from '@/ui/ThemedText';

export function Page({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: '#fff' }}
      contentContainerStyle={{ padding: 16, gap: 24 }}
      tabIndex={0}
      role="main"
    >
      <ThemedText size="l1" weight="bold" role="heading">
        {useRoute().name}
      </ThemedText>
      {children}
    </ScrollView>
  );
}
