import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/ui/Gradient';
import { Touchable } from '@/ui/Touchable';

interface Props {
  /** What the tile says, for people who can't see it */
  label: string;
  selected: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** One of three choices that stand side by side. */
export function ChoiceTile({ label, selected, onPress, children }: Props) {
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={selected}
      onPress={onPress}
      style={styles.third}
    >
      <Gradient color={selected ? 'primary' : 'gray6'} style={styles.face}>
        {children}
      </Gradient>
    </Touchable>
  );
}

export function ChoiceTiles({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, marginBottom: 24 },
  third: { width: `${100 / 3}%`, padding: 4 },
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 4,
    gap: 8,
    borderRadius: 12,
  },
});
