import { StyleSheet, type TouchableOpacityProps } from 'react-native';
import { primaryTheme } from './theme';
import { Touchable } from './Touchable';

/** A white, rounded, tappable card. */
export function CardSurface({ style, ...touchableProps }: TouchableOpacityProps) {
  return <Touchable activeOpacity={0.9} {...touchableProps} style={[styles.card, style]} />;
}

const styles = StyleSheet.create({
  card: {
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.white,
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
});
