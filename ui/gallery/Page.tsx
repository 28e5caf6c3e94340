import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

export function Page({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: '#fff' }}
      contentContainerStyle={{ padding: 16, gap: 24 }}
      role="main"
    >
      {children}
    </ScrollView>
  );
}
