import { StyleSheet, View } from 'react-native';
import type { TemperatureEntry } from '@/api/rails/dailyChecks';
import { localeDateTime } from '@/app/helpers/localeDates';
import { useLanguage } from '@/i18n/useScreenTexts';
import { CardSurface } from '@/ui/CardSurface';
import { pictureUrl } from '@/ui/pictureUrl';
import { ShadowAvatar } from '@/ui/ShadowAvatar';
import { primaryTheme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { shortName, temperatureBand, temperatureText } from './temperatureRules';

/** One measured temperature: when, how high, and whose. */
export function TemperatureCard({ entry, onPress }: { entry: TemperatureEntry; onPress: () => void }) {
  const { temperature, date, patient_health_condition: condition, school_name, source_type } = entry;
  const language = useLanguage();
  const band = temperatureBand(temperature);
  const picture = pictureUrl(entry.patient_profile);
  return (
    <CardSurface onPress={onPress} style={styles.card}>
      <View style={styles.reading}>
        <ThemedText size="m1" weight="bold" color="gray4">
          {localeDateTime(date, language)}
        </ThemedText>
        <ThemedText size="l4" weight="bold" color={band}>
          {temperatureText(temperature)}
          <ThemedText size="m2" weight="bold" color="gray4">
            {' '}
            °C
          </ThemedText>
        </ThemedText>
        {condition ? (
          <ThemedText size="m1" weight="bold" color={band}>
            {condition}
          </ThemedText>
        ) : null}
        {school_name ? (
          <View style={[styles.chip, source_type === 1 && styles.fromSchool]}>
            <ThemedText size="s3" weight="bold" color="white">
              {source_type === 1 ? '学校側で入力' : '学校に送信済'}
            </ThemedText>
          </View>
        ) : null}
      </View>
      <ThemedText size="m1" weight="bold" color="gray3">
        {shortName(entry.patient_name)}
      </ThemedText>
      {picture && <ShadowAvatar size={28} image={{ uri: picture }} />}
    </CardSurface>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 12, padding: 16 },
  reading: { flex: 1 },
  chip: {
    alignSelf: 'flex-start',
    marginTop: 8,
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderRadius: primaryTheme.cornerRadius.m,
    backgroundColor: primaryTheme.color.gray4,
  },
  fromSchool: { backgroundColor: primaryTheme.color.primaryDarkBlue },
});
