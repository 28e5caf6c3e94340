import { StyleSheet, View } from 'react-native';
import type { StressCheckSummary } from '@/api/rails/dailyChecks';
import { localeDate } from '@/app/helpers/localeDates';
import { openRoute } from '@/app/navigation';
import { CardSurface } from '@/ui/CardSurface';
import { ThemedText } from '@/ui/ThemedText';
import { OverallGradeBox } from './grades';

const miniCheck = 'ミニストレスチェック(25項目)';

/** A check that was taken; it opens its report once there is one. */
export function StressCheckListItem({ check }: { check: StressCheckSummary }) {
  const { id, version, date, section_type: sectionType, stress_check_language: lang } = check;
  return (
    <CardSurface
      disabled={!sectionType}
      onPress={() => openRoute('MedicalRecord/StressCheckRecord', { id, lang, sectionType })}
      style={styles.card}
    >
      <View style={styles.texts}>
        <ThemedText weight="bold">{sectionType ? '結果報告' : '結果待ち'}</ThemedText>
        <ThemedText size="s3" weight="bold" color={version === miniCheck ? 'primary' : 'red'}>
          {version}
        </ThemedText>
        <ThemedText size="s3" color="gray3">
          {localeDate(date)}に実施
        </ThemedText>
      </View>
      <OverallGradeBox>{sectionType}</OverallGradeBox>
    </CardSurface>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 4 },
});
