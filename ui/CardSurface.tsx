import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { primaryTheme } from '@/ui/theme';

/** A white, rounded, tappable card. */
export function CardSurface({ style, ...touchableProps }: TouchableOpacityProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      {...touchableProps}
      style={[styles.card, style]}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.white,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.1,
    shadowRadius: 3,
    elevation: 3,
  },
});
