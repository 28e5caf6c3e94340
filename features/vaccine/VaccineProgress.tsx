import { StyleSheet, View } from 'react-native';
import type { VaccineEntry } from '@/api/rails/vaccine';
import { inJapan } from '@/app/helpers/japanTime';
import { localeDate } from '@/app/helpers/localeDates';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { ThemedText } from '@/ui/ThemedText';
import { progressTexts } from './texts';

/** How many doses were given, and when the last one. */
export function VaccineProgress({ vaccine }: { vaccine: VaccineEntry }) {
  const texts = useScreenTexts(progressTexts);
  const given = vaccine.vaccination_records
    .filter(({ vaccination_date }) => vaccination_date)
    .sort((a, b) => b.vaccination_frequency - a.vaccination_frequency);
  const last = given.at(0)?.vaccination_date;
  return (
    <View style={styles.row}>
      <View style={styles.part}>
        <ThemedText size="s3" color="gray3">
          {texts.numberOfVaccination}
        </ThemedText>
        <ThemedText weight="bold" color="gray2">
          {given.length}
          {texts.time}
        </ThemedText>
      </View>
      <View style={styles.part}>
        <ThemedText size="s3" color="gray3" align="right">
          {texts.lastVaccinationDate}
        </ThemedText>
        <ThemedText weight="bold" color="gray2" align="right">
          {last ? localeDate(inJapan(last), texts.language) : '-'}
        </ThemedText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12, marginTop: 8 },
  part: { flexShrink: 1 },
});
