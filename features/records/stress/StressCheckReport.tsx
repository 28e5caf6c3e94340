import { StyleSheet, View } from 'react-native';
import type { StressCheckReport as Report } from '@/api/rails/dailyChecks';
import { localeDate, localeMonth } from '@/app/helpers/localeDates';
import { DescriptionText } from '@/ui/DescriptionText';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { GradeBadge, OverallGradeBox } from './grades';
import { StressScoreBar } from './StressScoreBar';

const MAX_SCORE = 5;

/** The groups have no names on the server; how many results they hold tells them apart. */
function groupTitle(results: number) {
  if (results > 6) return '働き方について';
  return results > 4 ? '健康状態' : '職場環境';
}

interface Props {
  content: Report;
  sectionType?: string;
  wasJustSent?: boolean;
}

export function StressCheckReport({ content, sectionType, wasJustSent }: Props) {
  const sections = content.commnets ?? [];
  return (
    <View style={styles.page}>
      <View style={styles.card}>
        <View style={styles.top}>
          <OverallGradeBox>{sectionType}</OverallGradeBox>
          <ThemedText size="l1" weight="bold" style={styles.title}>
            {(wasJustSent ? localeDate : localeMonth)(content.date)}
          </ThemedText>
        </View>
        <DescriptionText>{content.stress_comment ?? ''}</DescriptionText>
        {sections.map(({ section_title, section_type, comment }, place) => (
          <View key={place}>
            <View style={styles.section}>
              <ThemedText weight="bold" style={styles.title}>
                {section_title}
              </ThemedText>
              <GradeBadge>{section_type}</GradeBadge>
            </View>
            <DescriptionText>{comment ?? ''}</DescriptionText>
          </View>
        ))}
      </View>
      {sections
        .flatMap(({ graph_data }) => graph_data ?? [])
        .map(({ data }, place) => (
          <View key={place} style={styles.card}>
            <ThemedText size="m3" weight="bold" align="center">
              {groupTitle(data.length)}
            </ThemedText>
            {data.map(({ result_text, result_value }, place) => (
              <View key={place} style={styles.result}>
                <ThemedText weight="bold">{result_text}</ThemedText>
                <StressScoreBar max={MAX_SCORE} score={result_value} />
              </View>
            ))}
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 8 },
  card: { padding: 16, borderRadius: primaryTheme.cornerRadius.m, backgroundColor: primaryTheme.color.white },
  top: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 16 },
  title: { flex: 1 },
  section: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  result: { gap: 8, marginTop: 20 },
});
