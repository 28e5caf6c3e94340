import { StyleSheet, View } from 'react-native';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ThemedText } from '@/ui/ThemedText';
import { ForecastPanel } from './ForecastPanel';

/** What people consult the doctors about. */
export const TopConsultationsCard = ({ topics }: { topics: string[] }) => (
  <ForecastPanel title={IMLocalized('txt_symptoms')} icon="comments">
    {topics.map((topic, index) => (
      <View key={index} style={styles.tag}>
        <ThemedText color="white" size="s3" weight="bold">
          #{topic}
        </ThemedText>
      </View>
    ))}
  </ForecastPanel>
);

const styles = StyleSheet.create({
  tag: {
    width: '90%',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: '#54A1C5',
  },
});
