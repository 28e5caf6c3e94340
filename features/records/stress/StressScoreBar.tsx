import { StyleSheet, View } from 'react-native';
import { primaryTheme, type ColorToken } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  max: number;
  /** From 1, the worst, up to `max` */
  score: number;
}

/** The legend below the cells: the last grade spans all that are left. */
const grades = [
  { name: '警戒', color: 'red' },
  { name: '配慮', color: 'yellow' },
  { name: '良好', color: 'green' },
] as const satisfies { name: string; color: ColorToken }[];

/** One item's score on its scale. */
export function StressScoreBar({ max, score }: Props) {
  const reached = score > 0 ? grades[Math.min(score, grades.length) - 1] : undefined;
  return (
    <View accessible accessibilityRole="image" accessibilityLabel={`${score}/${max} ${reached?.name ?? ''}`}>
      <View style={styles.row}>
        {Array.from({ length: max }, (_, place) => place + 1).map((value) => {
          const isScore = value === score;
          const hasRule = value > 1 && !isScore && value - 1 !== score;
          return (
            <View
              key={value}
              style={[
                styles.cell,
                hasRule && styles.rule,
                isScore && reached && { backgroundColor: primaryTheme.color[reached.color] },
              ]}
            >
              <ThemedText weight="bold" color={isScore ? 'white' : 'gray4'}>
                {value}
              </ThemedText>
            </View>
          );
        })}
      </View>
      <View style={styles.row}>
        {grades.map((grade, place) => {
          const isReached = grade === reached;
          const color = isReached ? grade.color : 'gray5';
          return (
            <View
              key={grade.name}
              style={[
                styles.grade,
                { flex: place < grades.length - 1 ? 1 : max - place, borderColor: primaryTheme.color[color] },
                isReached && styles.reached,
              ]}
            >
              <ThemedText size="s3" weight="bold" color={isReached ? grade.color : 'gray4'}>
                {grade.name}
              </ThemedText>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1, alignItems: 'center', paddingVertical: 8, borderRadius: 4 },
  // Round corners would bend it.
  rule: { borderStartWidth: 1, borderColor: primaryTheme.color.gray5, borderRadius: 0 },
  grade: { alignItems: 'center', marginTop: 4, paddingTop: 6, borderTopWidth: 1 },
  reached: { marginTop: 2, borderTopWidth: 3 },
});
