import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { StarIcon } from './icons/StarIcon';
import { primaryTheme } from './theme';
import { ThemedText } from './ThemedText';

interface Props {
  label?: string;
  /** What counts until the user chooses */
  firstRating?: number;
  /** Gets 0.5 to 5, in half stars. */
  onChange: (rating: number) => void;
}

const stars = [1, 2, 3, 4, 5];
const { primary, gray4 } = primaryTheme.color;

/** Asks for a rating. */
export function StarRatingRow({ label, firstRating = 0, onChange }: Props) {
  const [rating, setRating] = useState(firstRating);
  const rate = (chosen: number) => {
    setRating(chosen);
    onChange(chosen);
  };
  return (
    <View>
      {label && (
        <ThemedText weight="bold" color="gray2">
          {label}
        </ThemedText>
      )}
      <View role="radiogroup" aria-label={label ?? '★'} style={styles.row}>
        {stars.map((star) => (
          <View key={star} style={styles.star}>
            <StarIcon isOutline size={30} color={gray4} />
            <View style={[styles.filled, { width: 30 * Math.min(1, Math.max(0, rating - star + 1)) }]}>
              <StarIcon size={30} color={primary} />
            </View>
            <View style={styles.halves}>
              {[star - 0.5, star].map((value) => (
                <Pressable
                  key={value}
                  role="radio"
                  // Whoever has touched the wrong half touches the other one at once.
                  testID="star"
                  aria-label={`★${value}`}
                  aria-checked={value === rating}
                  onPress={() => rate(value)}
                  style={styles.half}
                />
              ))}
            </View>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { padding: 5 },
  filled: { position: 'absolute', top: 5, start: 5, overflow: 'hidden' },
  halves: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  half: { flex: 1 },
});
