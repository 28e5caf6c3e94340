import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { openRoute } from '@/app/navigation';
import { Refusal } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { showAlert } from '@/platform/alert';
import { paymentSheet } from '@/platform/paymentSheet';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { ThemedText } from '@/ui/ThemedText';
import { ButtonStrip } from '../ButtonStrip';
import { MemberScreen } from '../MemberScreen';
import { paymentTexts } from './texts';
import { usePaymentSheet } from './usePaymentSheet';

/** Asks for a payment card before a time can be chosen. */
export function OnlineMedicalPayment() {
  const texts = useScreenTexts(paymentTexts, 'en');
  const { token } = useAuth().state;
  const { prepare, tell } = usePaymentSheet(texts);
  const [hasCard, setHasCard] = useState(false);
  const { value: isReady, ...loading } = useLoaded(token, [], async () => {
    const outcome = await prepare(texts.txt_fetch_info_tripe_error_mesg);
    if (outcome.type === 'failed') {
      tell(outcome);
      throw new Refusal(outcome.message);
    }
    return true;
  });
  const [isBusy, run] = useBusy();

  const addCard = () =>
    run(async () => {
      const outcome = await paymentSheet.present();
      setHasCard(outcome.type === 'done');
      if (outcome.type === 'cancelled') {
        showAlert(texts.txt_alert_cancel_title, texts.txt_alert_cancel_mesg, [{ text: texts.txt_close }]);
      } else tell(outcome);
    });
  return (
    <MemberScreen
      footer={
        <ButtonStrip
          color={hasCard ? 'primary' : 'disabled2'}
          disabled={!hasCard}
          onPress={() => openRoute('OnlineMedical/OnlineHospitalTime')}
        >
          {texts.txt_next}
        </ButtonStrip>
      }
    >
      <ThemedText weight="bold" color="gray2" align="center" style={styles.title} accessibilityRole="header">
        {texts.txt_title}
      </ThemedText>
      {!isReady ? (
        <Loading {...loading} />
      ) : (
        <GradientButton
          size="x"
          color={hasCard ? 'disabled2' : 'green2'}
          disabled={hasCard}
          isLoading={isBusy}
          onPress={() => void addCard()}
        >
          {texts.txt_add_card}
        </GradientButton>
      )}
    </MemberScreen>
  );
}

const styles = StyleSheet.create({ title: { marginTop: 24, marginBottom: 32 } });
