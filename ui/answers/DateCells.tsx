import { Image, StyleSheet, View } from 'react-native';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

/** Year, month and day as written in a date's text */
export type DateParts = readonly [year: string, month: string, day: string];
export type DatePlace = 0 | 1 | 2;

interface Props {
  parts: DateParts;
  /** Told the place of the tapped cell; without it they only show an answer. */
  onPress?: (place: DatePlace) => void;
}

const units = ['年', '月', '日'] as const;

/** A date in three cells. */
export function DateCells({ parts, onPress }: Props) {
  return (
    <View style={styles.row}>
      {units.map((unit, place) => (
        <Touchable
          key={unit}
          accessibilityRole={onPress ? 'button' : 'text'}
          accessibilityLabel={`${parts[place]}${unit}`}
          disabled={!onPress}
          onPress={() => onPress?.(place as DatePlace)}
          style={[styles.cell, place === 0 && styles.year]}
        >
          <ThemedText
            weight={onPress ? 'normal' : 'bold'}
            color={onPress ? 'gray3' : 'primary'}
            align={onPress ? 'left' : 'right'}
            numberOfLines={1}
            style={styles.text}
          >
            {parts[place] || unit}
          </ThemedText>
          {onPress && (
            <Image source={require('@/src/assets/images/consultations/arrow.png')} style={styles.arrow} />
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Where the three don't fit side by side, the last ones stand below.
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  cell: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    paddingHorizontal: 10,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray6,
  },
  year: { flexGrow: 1.4 },
  text: { flexGrow: 1 },
  arrow: { width: 13, height: 8 },
});
