import { StyleSheet, View, type ViewProps } from 'react-native';
import { primaryTheme } from './theme';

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
    boxShadow: '0 0 2px rgba(0, 0, 0, 0.1)',
  },
});
