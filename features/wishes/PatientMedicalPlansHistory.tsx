import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { tavroRailsApi } from '@/api/rails';
import { listOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useSchoolDept } from '@/app/stores/schoolDept';
import { useLoaded } from '@/app/useLoaded';
import { DashedLine } from '@/ui/DashedLine';
import { Loading } from '@/ui/Loading';
import { Screen } from '@/ui/Screen';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { TitleHeader } from '@/ui/TitleHeader';
import { cardText, toTimeline, type TimelineYear } from './timeline';

/** Every saved wish of the member being edited, as a timeline. */
export function PatientMedicalPlansHistory() {
  const { token } = useAuth().state;
  const { bottom } = useSafeAreaInsets();
  const { tempPatient: member } = useSchoolDept().state;
  const patientId = member?.id;
  const { value, failure, reload } = useLoaded(patientId, ['wish'], async (id) => {
    const { getAllHistoryIntentionAnswerByPatient } = tavroRailsApi.onlineMedicalIntention;
    return listOf(await getAllHistoryIntentionAnswerByPatient(token, id, 0, 100));
  });
  const years = toTimeline(value ?? []);
  return (
    <Screen
      background="gray6"
      inlineHeader
      header={
        <TitleHeader back member={member}>
          心づもりの編集
        </TitleHeader>
      }
    >
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
        {!value && patientId ? (
          <Loading failure={failure} reload={reload} />
        ) : years.length ? (
          years.map((year) => <Year key={year.year} {...year} />)
        ) : (
          <ThemedText weight="bold" color="gray4" align="center" style={styles.empty}>
            履歴はありません
          </ThemedText>
        )}
      </ScrollView>
    </Screen>
  );
}

const Year = ({ year, days }: TimelineYear) => (
  <View style={styles.year}>
    <ThemedText weight="bold" color="gray2">
      {year}
    </ThemedText>
    <View style={styles.days}>
      {days.map(({ label, items }, place) => (
        <View key={label} style={place > 0 && styles.laterDay}>
          {days.length > 1 && (
            <DashedLine
              axis="vertical"
              dashLength={2}
              dashThickness={2}
              dashGap={2}
              dashColor="#E0E0E0"
              style={[
                styles.between,
                place === 0 && styles.fromDot,
                place === days.length - 1 && styles.toDot,
              ]}
            />
          )}
          <ThemedText size="s3" color="gray3" style={[styles.day, place > 0 && styles.laterLabel]}>
            {label}
          </ThemedText>
          {items.map((item, index) => (
            <View key={`${item.intention_question_id} ${item.created_at}`} style={styles.entry}>
              {items.length > 1 && (
                <View
                  style={[
                    styles.line,
                    index === 0 && styles.fromDot,
                    index === items.length - 1 && styles.toDot,
                  ]}
                />
              )}
              <View style={[styles.connector, index > 0 && styles.laterConnector]}>
                {index === 0 && <View style={styles.dot} />}
                <View style={styles.rule} />
                <View style={styles.dot} />
              </View>
              <View style={styles.card}>
                <ThemedText weight="bold" color="gray2">
                  {item.intention_question_title}
                </ThemedText>
                <ThemedText color="gray2" style={styles.text}>
                  {cardText(item)}
                </ThemedText>
              </View>
            </View>
          ))}
        </View>
      ))}
    </View>
  </View>
);

/** How far below the top of its card a connector stands, px */
const dotTop = 14;
const grey = '#BDBDBD';

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16 },
  empty: { marginVertical: 'auto' },
  year: { flexDirection: 'row', marginBottom: 16 },
  days: { flex: 1, marginTop: 24 },
  laterDay: { paddingTop: 10 },
  day: { position: 'absolute', left: -38, top: 12 },
  laterLabel: { top: 22 },
  between: { position: 'absolute', left: 8, top: 0, bottom: 0, overflow: 'hidden' },
  entry: { paddingStart: 24, paddingVertical: 8 },
  line: { position: 'absolute', left: 16, top: 0, bottom: 0, width: 1, backgroundColor: grey },
  fromDot: { top: dotTop + 8 },
  toDot: { bottom: undefined, height: dotTop + 8 },
  connector: {
    position: 'absolute',
    top: dotTop + 5,
    left: 6,
    width: 28,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
  },
  laterConnector: { left: 16, width: 18 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: grey },
  rule: { flex: 1, height: 1, backgroundColor: grey },
  card: {
    padding: 12,
    borderRadius: 12,
    borderTopLeftRadius: 0,
    backgroundColor: primaryTheme.color.white,
  },
  text: { marginTop: 8 },
});
