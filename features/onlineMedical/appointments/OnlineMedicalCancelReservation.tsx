import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { ThemedText } from '@/ui/ThemedText';
import { MemberScreen } from '../MemberScreen';
import { cancelledTexts } from './texts';

/** Tells that an appointment has been cancelled. */
export function OnlineMedicalCancelReservation() {
  const texts = useScreenTexts(cancelledTexts, 'en');
  return (
    <MemberScreen back="OnlineMedical/OnlineMedicalPatientList">
      <View style={styles.card}>
        <ThemedText weight="bold" size="m3" color="gray2" align="center" accessibilityRole="header">
          {texts.txt_message}
        </ThemedText>
      </View>
      <ThemedText size="m1" color="gray2">
        {texts.txt_note}
      </ThemedText>
      <GradientButton
        size="x"
        style={styles.button}
        onPress={() => openRoute('OnlineMedical/OnlineMedicalPatientList')}
      >
        {texts.txt_reservation_create}
      </GradientButton>
    </MemberScreen>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: 16,
    paddingVertical: 64,
    paddingHorizontal: 16,
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  button: { marginTop: 32 },
});
