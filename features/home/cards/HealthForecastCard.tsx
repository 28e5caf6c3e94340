import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { errorUtil } from '@/app/session/errorUtil';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { DiseaseRankingCard } from '@/features/healthcast/DiseaseRankingCard';
import { AwaitedPanel } from '@/features/healthcast/ForecastPanel';
import { SchoolFeverCard } from '@/features/healthcast/SchoolFeverCard';
import { TopConsultationsCard } from '@/features/healthcast/TopConsultationsCard';
import {
  useForecast,
  useKeywordCounts,
  usePrefectureId,
  usePrefectureName,
} from '@/features/healthcast/useForecast';
import { IMLocalized } from '@/i18n/IMLocalized';
import { device } from '@/platform/device';
import type { Position } from '@/platform/MapView';
import { Gradient } from '@/ui/Gradient';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { GradientPill } from './GradientPill';

/** What goes around where the user lives, in short. Other cards' news don't draw its many rows again. */
export const HealthForecastCard = memo(function HealthForecastCard({
  position,
}: {
  position?: Position | null;
}) {
  const reportOwner = useOwnerEvent();
  const [{ authError }] = errorUtil();
  const prefecture = usePrefectureName(position);
  const prefectureId = usePrefectureId(prefecture);
  const reports = useKeywordCounts(prefecture);
  const forecast = useForecast(
    prefectureId === undefined ? undefined : { prefectureId, location: (prefectureId && prefecture) || '' },
    (error) => authError('getHealthForecastData()', error),
  );
  const { top_consultations: topics, school_data: school } = forecast ?? {};
  const isAwaited = !reports || (!reports.length && !forecast);

  const open = () => {
    reportOwner('_HealthForecastHomeCardClick');
    openRoute('Healthcast');
  };
  return (
    <View style={styles.card}>
      <View style={styles.heading}>
        <Gradient color="green3" style={styles.ground} />
        <View style={styles.label}>
          <ThemedText color="blue" weight="bold" size="m1" align="center">
            {IMLocalized('txt_healtInfo')}
          </ThemedText>
        </View>
        <ThemedText color="white" weight="bold" size="l0" accessibilityRole="header">
          {IMLocalized('txt_TAVRO')}
        </ThemedText>
        <ThemedText color="white" size="m1">
          {IMLocalized('txt_CheckHealthInfo')}
        </ThemedText>
      </View>
      <ScrollView
        horizontal
        // For the keyboard: nothing in it takes the focus.
        tabIndex={0}
        showsHorizontalScrollIndicator={device.hasMouse}
        contentContainerStyle={styles.charts}
      >
        {isAwaited && (
          <View style={styles.chart}>
            <AwaitedPanel />
          </View>
        )}
        {reports?.map((report, index) => (
          <View key={index} style={styles.chart}>
            <DiseaseRankingCard deseaseItem={report} />
          </View>
        ))}
        {topics?.length ? (
          <View style={styles.chart}>
            <TopConsultationsCard topics={topics} />
          </View>
        ) : (
          !!school?.daily_temperature_average?.length && (
            <View style={styles.chart}>
              <SchoolFeverCard schoolData={school} />
            </View>
          )
        )}
      </ScrollView>
      <Touchable onPress={open} style={styles.more}>
        <GradientPill backgroundColor="primary" color="white">
          {IMLocalized('txt_moreDetails')}
        </GradientPill>
      </Touchable>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  heading: { gap: 8, padding: 20, paddingBottom: 12 },
  // Reaches behind the charts, however high large letters make the heading.
  ground: { position: 'absolute', top: 0, bottom: -75, start: 0, end: 0 },
  label: {
    alignSelf: 'flex-start',
    minWidth: '50%',
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  charts: { gap: 10, paddingHorizontal: 20, paddingBottom: 6 },
  chart: { width: 200 },
  more: { alignSelf: 'flex-end', padding: 16 },
});
