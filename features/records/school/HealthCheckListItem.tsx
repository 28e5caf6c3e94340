import { StyleSheet, View } from 'react-native';
import type { HealthCheckEntry } from '@/api/rails/schoolHealthCheck';
import { localeDateTime } from '@/app/helpers/localeDates';
import { openRoute } from '@/app/navigation';
import { useLanguage, useScreenTexts } from '@/i18n/useScreenTexts';
import { CardSurface } from '@/ui/CardSurface';
import { FuriText } from '@/ui/FuriText';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { attendanceTexts, contactTexts } from './texts';

const attendanceColors = {
  attend: '#54A1C5',
  absent: '#FB4E4E',
  early: '#0A88CE',
  tardy: '#F49506',
  holiday: '#828282',
  online: '#40DD7F',
};

const isAttendance = (type: string): type is keyof typeof attendanceColors =>
  Object.hasOwn(attendanceColors, type);

/** The questions that a card sums up */
const WELL = 3;
const SYMPTOMS = 4;
const ATTENDANCE = 5;

interface Props {
  healthCheck: HealthCheckEntry;
  patientId: number;
  isShowFuri: boolean;
}

/** What a member has told the school or company one day. */
export function HealthCheckListItem({ healthCheck, patientId, isShowFuri }: Props) {
  const language = useLanguage();
  const texts = useScreenTexts(contactTexts);
  const attendances = useScreenTexts(attendanceTexts);
  const { id, created_at, answers } = healthCheck;
  const answerTo = (question: number) => answers.find(({ question_number }) => question_number === question);
  const type = answerTo(ATTENDANCE)?.attendance_type;
  const attendance = type && (isAttendance(type) ? type : 'absent');
  const isGood = answerTo(WELL)?.is_good;
  const symptoms = answerTo(SYMPTOMS)?.value;

  return (
    <CardSurface
      onPress={() => openRoute('MedicalRecord/HealthCheckResultScreen', { temperatureId: id, patientId })}
      style={styles.card}
    >
      <View style={styles.row}>
        <ThemedText size="m1" weight="bold" color="gray4" style={styles.date}>
          {localeDateTime(created_at, language)}
        </ThemedText>
        {attendance && (
          <View style={[styles.badge, { backgroundColor: attendanceColors[attendance] }]}>
            <ThemedText size="s3" weight="bold" color="white">
              {attendances[attendance]}
            </ThemedText>
          </View>
        )}
      </View>
      <View style={styles.row}>
        {typeof isGood !== 'boolean' ? (
          <ThemedText weight="bold">-</ThemedText>
        ) : (
          <FuriText
            text={isGood ? texts.good : texts.notGood}
            weight="bold"
            color={isGood ? 'gray1' : 'red2'}
            showFuri={isShowFuri}
          />
        )}
        {isGood === false && symptoms !== undefined && (
          <FuriText
            text={String(symptoms)}
            size="s3"
            color="gray3"
            showFuri={isShowFuri}
            style={styles.symptoms}
          />
        )}
      </View>
    </CardSurface>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  date: { flex: 1 },
  badge: { paddingVertical: 2, paddingHorizontal: 10, borderRadius: primaryTheme.cornerRadius.m },
  symptoms: { flex: 1 },
});
