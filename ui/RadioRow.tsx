import { StyleSheet, View, type TouchableOpacityProps } from 'react-native';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';
import { Touchable } from './Touchable';

interface Props extends TouchableOpacityProps {
  isActive: boolean;
  children: string;
}

/** One of several answers, on a card of its own. */
export function RadioRow({ isActive, children, style, ...touchableProps }: Props) {
  return (
    <Touchable
      accessibilityRole="radio"
      aria-label={children}
      aria-checked={isActive}
      {...touchableProps}
      style={[styles.card, style]}
    >
      <View style={[styles.ring, isActive && styles.active]}>{isActive && <View style={styles.dot} />}</View>
      <ThemedText weight="bold" color={isActive ? 'primary' : 'gray2'} style={styles.text}>
        {children}
      </ThemedText>
    </Touchable>
  );
}

const { primary, gray4 } = primaryTheme.color;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    marginBottom: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: '#fff',
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.1)',
  },
  ring: {
    width: 20,
    height: 20,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: gray4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  active: { borderColor: primary },
  dot: { width: 12, height: 12, borderRadius: 6, backgroundColor: primary },
  text: { flex: 1 },
});
