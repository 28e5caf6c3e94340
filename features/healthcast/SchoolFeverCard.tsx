import { StyleSheet, View } from 'react-native';
import { WebPage } from '@/platform/WebPage';
import { settings } from '@/settings';
import { ThemedText } from '@/ui/ThemedText';
import { ForecastPanel } from './ForecastPanel';
import { chartScript, latestShare, type SchoolFeverData } from './schoolFever';

/** How many pupils of the city have a fever, day by day. */
export function SchoolFeverCard({ schoolData }: { schoolData: SchoolFeverData }) {
  const script = chartScript(schoolData);
  const { day, share, trend } = latestShare(schoolData);
  return (
    <ForecastPanel title={`${schoolData.city_name}内の学校発熱者（37.5°C以上）の割合`} icon="temperaturePlus">
      <View style={styles.legend}>
        <View style={styles.line}>
          <View style={styles.point} />
        </View>
        <ThemedText size="s2">発熱者の割合</ThemedText>
      </View>
      <View style={styles.chart}>
        {/* The script runs once, when the page has loaded. */}
        <WebPage
          key={script}
          source={{ uri: settings.chartPageUrl }}
          title="発熱者の割合のグラフ"
          runOnLoad={script}
        />
      </View>
      <View>
        <ThemedText size="s2">{day}の発熱者の割合</ThemedText>
        <ThemedText size="l1" weight="black">
          {share}％
        </ThemedText>
        {trend && (
          <ThemedText size="s3" weight="bold" color={trend.color}>
            {trend.text}
          </ThemedText>
        )}
      </View>
    </ForecastPanel>
  );
}

const red = '#EB5757';

const styles = StyleSheet.create({
  legend: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  line: { width: 20, height: 2, alignItems: 'center', justifyContent: 'center', backgroundColor: red },
  point: { width: 6, height: 6, backgroundColor: red },
  // Else it would keep the row around it from scrolling.
  chart: { flex: 1, pointerEvents: 'none' },
});
