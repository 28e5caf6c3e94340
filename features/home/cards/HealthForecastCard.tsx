import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { useOwnerEvent } from '@/app/useOwnerEvent';
import { IMLocalized } from '@/i18n/IMLocalized';
import { Gradient } from '@/ui/Gradient';
import { ThemedText } from '@/ui/ThemedText';
import { GradientPill } from './GradientPill';

/** What goes around where the user lives, in short. */
export function HealthForecastCard() {
  const reportOwner = useOwnerEvent();
  const open = () => {
    reportOwner('_HealthForecastHomeCardClick');
    openRoute('Healthcast');
  };
  return (
    <View style={styles.card}>
      <Gradient color="green3" style={styles.top}>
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
      </Gradient>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={open} style={styles.more}>
        <GradientPill backgroundColor="primary" color="white">
          {IMLocalized('txt_moreDetails')}
        </GradientPill>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderRadius: 24,
    overflow: 'hidden',
    backgroundColor: '#fff',
    boxShadow: '0 3px 3px rgba(0, 0, 0, 0.1)',
  },
  top: { gap: 8, padding: 20 },
  label: {
    alignSelf: 'flex-start',
    minWidth: '50%',
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: '#fff',
  },
  more: { alignSelf: 'flex-end', padding: 16 },
});
