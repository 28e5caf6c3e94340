import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import type { DiseaseKeywordCount } from '@/api/rails/healthForecast';
import { localeMonthAndDay } from '@/app/helpers/localeDates';
import { IMLocalized, type TextKey } from '@/i18n/IMLocalized';
import { IconSelector } from '@/ui/IconSelector';
import { ThemedText } from '@/ui/ThemedText';
import { ForecastPanel } from './ForecastPanel';
import { rankDiseases } from './ranking';

const rankColors = ['#EC5A42', '#F6A609'];

/** The diseases that yesterday's health observations of an area tell of. */
export function DiseaseRankingCard({ deseaseItem }: { deseaseItem: DiseaseKeywordCount }) {
  const { today, daybefore, country_id, local_name } = deseaseItem;
  const title = country_id
    ? IMLocalized('txt_desease_title_by_country')
    : IMLocalized('txt_desease_title_by_city').replace('current_city_name', () => local_name ?? '');
  return (
    <ForecastPanel title={title} icon="deseaseChart">
      {rankDiseases(today, daybefore ?? {}).map(({ id, count = 0, trend }, index) => (
        <View key={id} style={[styles.row, { backgroundColor: rankColors[index] ?? '#54A1C5' }]}>
          <RowText>#{index + 1}</RowText>
          <View style={styles.name}>
            <RowText>{IMLocalized(`txt_desease_${id}` as TextKey)}</RowText>
          </View>
          <RowText>
            {count > 0 && count < 6 ? IMLocalized('txt_desease_data_range_1_5') : `${count}件`}
          </RowText>
          <View style={styles.trend}>
            <IconSelector type={trend} size={22} color="gradient" />
          </View>
        </View>
      ))}
      <View style={styles.footer}>
        <View style={styles.note}>
          <ThemedText size="s1" color="gray2">
            {IMLocalized('txt_desease_note')}
          </ThemedText>
        </View>
        <ThemedText size="s1" color="gray2">
          {localeMonthAndDay(dayjs().subtract(1, 'day').toDate(), 'ja')}
        </ThemedText>
      </View>
    </ForecastPanel>
  );
}

const RowText = ({ children }: { children: React.ReactNode }) => (
  <ThemedText color="white" size="s2" weight="bold" numberOfLines={1}>
    {children}
  </ThemedText>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingStart: 8,
    paddingEnd: 3,
    borderRadius: 14,
  },
  name: { flex: 1 },
  trend: { width: 12, alignItems: 'center' },
  footer: { flexDirection: 'row', gap: 4, marginTop: 'auto' },
  note: { flex: 1 },
});
