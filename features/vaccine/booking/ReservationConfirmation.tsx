import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { hasBegun } from '@/app/helpers/japanTime';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useClock } from '@/app/useReturn';
import { useHeld, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CheckBox } from '@/ui/CheckBox';
import { GradientButton } from '@/ui/GradientButton';
import { OrganizationScreen } from '@/ui/OrganizationScreen';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { useNotebookApart } from '../useNotebook';
import { BookedMember } from './BookedMember';
import { reservationOf } from './reservationOf';
import { ShownValue } from './ShownValue';
import { slotTime } from './slots';
import { bookingTexts, confirmationTexts, slotTexts } from './texts';

/** Books the chosen slot, or moves a booking to it, once the user has agreed. */
export function ReservationConfirmation({
  route: { params },
}: ScreenProps<'Vaccine/ReservationConfirmation'>) {
  const texts = useScreenTexts(confirmationTexts);
  const shared = useScreenTexts(bookingTexts);
  const { reservationEnd, language } = useScreenTexts(slotTexts);
  const { token } = useAuth().state;
  const [isAgreed, setAgreed] = useState(false);
  const [isBusy, run] = useBusy(useNotebookApart());
  const navigation = useNavigation();
  // Whoever went back meanwhile could book it again.
  useUnsavedQuestion(isBusy, isBusy);
  useHeld();
  const { recordItem: slot, inputAreas } = params;
  const isOver = useClock(() => hasBegun(slot.date, slot.slot_time));
  const canConfirm = isAgreed && !isOver;

  const confirm = () =>
    run(
      async () => {
        accepted(
          await tavroRailsApi.vaccinationData.vaccinationConfirmReservationsAPI(token, {
            vaccination_reservation: reservationOf(params),
          }),
        );
        await ask(texts.returnDialogTitle, texts.reservationCompleteed, [
          // Whoever has left isn't led on.
          { text: navigation.isFocused() ? texts.returnBackHome : IMLocalized('txt_OK') },
        ]);
      },
      () => openRoute('Vaccine/VaccineRecord'),
    );

  return (
    <OrganizationScreen title={texts.title} description={texts.subTitle}>
      <BookedMember />
      {!!slot.title && (
        <ThemedText weight="bold" color="gray2" style={styles.title}>
          {slot.title}
        </ThemedText>
      )}
      <ShownValue label={shared.venueName}>{params.venueName}</ShownValue>
      <ShownValue label={shared.dateTime}>{slotTime(slot, language)}</ShownValue>
      {inputAreas
        .filter(({ is_publish }) => is_publish)
        .map(({ id, title, input_text }) => (
          <ShownValue key={id} label={title}>
            {input_text}
          </ShownValue>
        ))}
      <View style={styles.consent}>
        <Touchable
          accessibilityRole="checkbox"
          accessibilityLabel={texts.policy + texts.agree}
          aria-checked={isAgreed}
          hitSlop={12}
          disabled={isBusy}
          onPress={() => setAgreed(!isAgreed)}
        >
          <CheckBox isActive={isAgreed} />
        </Touchable>
        <ThemedText size="m1" color="gray2" style={styles.consentText}>
          <ThemedText
            size="m1"
            color="gray2"
            underline
            accessibilityRole="link"
            onPress={() => openRoute('DocumentModal', { pageType: 'vaccinationConfirmation' })}
          >
            {texts.policy}
          </ThemedText>
          {texts.agree}
        </ThemedText>
      </View>
      <View style={styles.buttons}>
        <GradientButton
          size="x"
          color={canConfirm ? 'primary' : 'gray6'}
          shadow={canConfirm}
          disabled={!canConfirm}
          isLoading={isBusy}
          onPress={() => void confirm()}
        >
          {isOver ? reservationEnd : texts.confirmReservation}
        </GradientButton>
        <GradientButton size="x" color="gray6" disabled={isBusy} onPress={goBack}>
          {shared.returnBack}
        </GradientButton>
      </View>
    </OrganizationScreen>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 8 },
  consentText: { flex: 1 },
  buttons: { gap: 16, marginTop: 16 },
});
