import { StyleSheet, View } from 'react-native';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

const gradeColors: Record<string, string> = {
  A: '#54A1C5',
  B: '#6FCF97',
  C: '#F2C94C',
  D: '#EB5757',
  E: '#EB5757',
};

/** The grade of a whole check; none while the result is pending. */
export function OverallGradeBox({ children: grade }: { children?: string }) {
  return (
    <View style={[styles.box, { backgroundColor: grade ? gradeColors[grade] : '#d5d5d5' }]}>
      <ThemedText size="s3" weight="bold" color="white">
        総合評価
      </ThemedText>
      <ThemedText size="l4" weight="black" color="white" lineHeight={34}>
        {grade || '-'}
      </ThemedText>
    </View>
  );
}

/** The grade of one section. */
export function GradeBadge({ children: grade }: { children: string }) {
  return (
    <View style={[styles.badge, { backgroundColor: gradeColors[grade] }]}>
      <ThemedText size="m1" weight="black" color="white">
        {grade}
      </ThemedText>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 72,
    padding: 8,
    borderRadius: primaryTheme.cornerRadius.s,
  },
  badge: { alignItems: 'center', minWidth: 28, paddingHorizontal: 6, borderRadius: 4 },
});
