import { StyleSheet, View, type ViewProps } from 'react-native';
import { primaryTheme } from '@/ui/theme';

/** The pill that holds the `TabButton`s of one screen. */
export function TabButtonGroup({ color, style, ...viewProps }: ViewProps & { color?: string }) {
  const backgroundColor = primaryTheme.color[color === 'gray9' ? 'gray9' : 'white'];
  return (
    <View accessibilityRole="tablist" {...viewProps} style={[styles.group, { backgroundColor }, style]} />
  );
}

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 3,
    borderRadius: 24,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.1,
    shadowRadius: 2,
    elevation: 2,
  },
});
