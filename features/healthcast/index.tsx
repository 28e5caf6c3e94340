import { useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { formatDateTime, getHumanReadableWeekday } from '@/app/helpers/dates';
import { openRoute } from '@/app/navigation';
import { listOf } from '@/app/reply';
import { failureText, showRequestError } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { usePosition } from '@/app/usePosition';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GridCell } from '@/ui/GridCell';
import { Screen } from '@/ui/Screen';
import { ScrollContainer } from '@/ui/ScrollContainer';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { DiseaseRankingCard } from './DiseaseRankingCard';
import { HealthcastBanner } from './HealthcastBanner';
import { SchoolFeverCard } from './SchoolFeverCard';
import { TopConsultationsCard } from './TopConsultationsCard';
import { useForecast, useKeywordCounts, usePrefectureName } from './useForecast';

/** What people around here suffer from this season. */
export default function Healthcast() {
  const { token } = useAuth().state;
  const tell = useTellOnce();
  const prefecture = usePrefectureName(usePosition().position);
  const forecast = useForecast(
    prefecture === undefined ? undefined : { prefectureId: 0, location: prefecture },
    tell,
  );
  const reports = useKeywordCounts(prefecture);
  const { value: details } = useLoaded(
    token,
    [],
    async () => listOf(await tavroRailsApi.healthForecast.getModalExtractionDetails(token)),
    tell,
  );
  // Side by side the cards are too narrow on a small phone and for large letters.
  const { width, fontScale } = useWindowDimensions();
  const size = width / fontScale < 350 ? 100 : 50;

  const today = new Date();
  const { school_data: school, top_consultations: topics = [] } = forecast ?? {};
  return (
    <Screen background="gray6" header={<FloatingHeader back close={false} statusBarColor="transparent" />}>
      <ScrollContainer>
        <HealthcastBanner
          title="あなたの健康予報"
          subtitle={`${formatDateTime(today, '{yyyy}年{MM}月{dd}日')} ${getHumanReadableWeekday(today)}`}
        />
        <View style={styles.grid}>
          <GridCell>
            <View style={styles.advice}>
              <ThemedText color="gray2">{IMLocalized('txt_desease_detail_1')}</ThemedText>
            </View>
          </GridCell>
          <GridCell>
            <ThemedText color="gray2" size="s3">
              {IMLocalized('txt_desease_detail_2')}
            </ThemedText>
            <ThemedText color="gray2" size="s3">
              {IMLocalized('txt_desease_detail_3')}
            </ThemedText>
          </GridCell>
          {reports?.map((report, index) => (
            <GridCell key={index} size={size}>
              <DiseaseRankingCard deseaseItem={report} />
            </GridCell>
          ))}
          <GridCell size={size}>
            {school?.daily_temperature_average?.length ? (
              <SchoolFeverCard schoolData={school} />
            ) : (
              topics.length > 0 && <TopConsultationsCard topics={topics} />
            )}
          </GridCell>
        </View>
        <Touchable
          onPress={() => openRoute('HealthForCaastDetailsModal', { params: details })}
          style={styles.link}
        >
          <ThemedText color="gray2" size="s3" underline>
            データの集計方法
          </ThemedText>
        </Touchable>
      </ScrollContainer>
    </Screen>
  );
}

/** Without a network all requests of the screen fail alike: the user is told once. */
function useTellOnce() {
  const told = useRef<string>(undefined);
  return (error: unknown) => {
    const text = failureText(error);
    if (text !== told.current) showRequestError(error);
    told.current = text;
  };
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  // Ends below the green band on wide windows, too.
  advice: {
    minHeight: 134,
    padding: 20,
    borderRadius: 24,
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  link: { alignSelf: 'center', padding: 14 },
});
