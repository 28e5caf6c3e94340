import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { goBack, openRoute, returnToRoute, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { GradientButton } from '@/ui/GradientButton';
import { ThemedText } from '@/ui/ThemedText';
import { MemberScreen } from '../MemberScreen';
import { openAddress } from './openAddress';
import { consentTexts } from './texts';

/** Leads to the clinic's page where people consent to the reading of their national identity card. */
export function OnlineMedicalNoteRegisterInsurance({
  route,
}: ScreenProps<'OnlineMedical/OnlineMedicalNoteRegisterInsurance'>) {
  const { myNumberUrl, appointmentId } = route.params;
  const texts = useScreenTexts(consentTexts, 'en');
  const { token } = useAuth().state;
  const [isBusy, run] = useBusy();

  const confirm = () => {
    if (!appointmentId) return openRoute('OnlineMedical/OnlineMedicalScheduleConfirm', { myNumberUrl });
    void run(
      async () =>
        accepted(await tavroRailsApi.onlineMedical.patchRegisterMyNumber(token, appointmentId), 200),
      () => returnToRoute('OnlineMedical/OnlineMedicalAppointmentsDetail', { appointmentId }),
    );
  };
  return (
    <MemberScreen isBusy={isBusy}>
      <GradientButton
        size="x1"
        color="red1"
        style={styles.browser}
        onPress={() => {
          if (!openAddress(myNumberUrl)) showAlert('myNumberUrl が無効です。もう一度確認してください。');
        }}
      >
        {texts.txt_openBrowser}
      </GradientButton>
      <ThemedText size="m1" color="gray2" align="center">
        {texts.txt_browserDesc}
      </ThemedText>
      <View style={styles.card}>
        <ThemedText color="gray2" accessibilityRole="header">
          {texts.txt_description}
        </ThemedText>
        <GradientButton size="x1" onPress={confirm}>
          {texts.txt_confirm}
        </GradientButton>
      </View>
      <ThemedText color="gray2" align="center" underline onPress={goBack} style={styles.back}>
        {texts.txt_return}
      </ThemedText>
    </MemberScreen>
  );
}

const styles = StyleSheet.create({
  browser: { marginTop: 24, marginBottom: 12 },
  card: { gap: 32, marginVertical: 24, padding: 24, borderRadius: 24, backgroundColor: '#fff' },
  back: { padding: 12 },
});
