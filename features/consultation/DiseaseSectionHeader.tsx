import { ThemedText } from '@/ui/ThemedText';

export function DiseaseSectionHeader({ children }: { children: string }) {
  return (
    <ThemedText
      weight="bold"
      color="gray2"
      accessibilityRole="header"
      style={{ marginTop: 24, marginBottom: 8 }}
    >
      {children}
    </ThemedText>
  );
}
