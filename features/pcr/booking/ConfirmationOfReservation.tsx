import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasBegun, inJapan } from '@/app/helpers/japanTime';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useClock } from '@/app/useReturn';
import { useSeen } from '@/app/useSeen';
import { useHeld, useIsChanged, useUnsavedQuestion } from '@/app/useUnsavedQuestion';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useLanguage } from '@/i18n/useScreenTexts';
import { CheckBox } from '@/ui/CheckBox';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { TextInputField } from '@/ui/TextInputField';
import { ThemedText } from '@/ui/ThemedText';
import { BoldPartText } from '../BoldPartText';
import { dateTimeOf } from './dateTimeOf';
import { useReservation } from './useReservation';
import { VenuePage, VenueValue } from './VenuePage';

/** What is about to be booked; a booking that is moved has its consent already. */
export function ConfirmationOfReservation({
  route: { params },
}: ScreenProps<'PCRCheck/ConfirmationOfReservation'>) {
  const [freeText, setFreeText] = useState(params.freeInputText ?? '');
  const { isBusy, reserve } = useReservation();
  const language = useLanguage();
  const isChanged = useIsChanged([freeText, params.isConfirmed]);
  // Whoever went back meanwhile could book it again.
  useUnsavedQuestion(isChanged || isBusy, isBusy);
  useHeld();
  const hasConsent = Boolean(params.isConfirmed || params.testReservationId);
  const start = inJapan(params.startTime);
  const isOver = useClock(() => hasBegun(start.format('YYYY-MM-DD'), start.format('HH:mm')));
  // To move a booking takes one touch.
  const isSeen = useSeen(params.startTime) || params.isConfirmed;
  const canReserve = hasConsent && isSeen && !isOver && !(params.freeInputArea && !freeText.trim());
  return (
    <VenuePage
      header={<FloatingHeader back />}
      title={IMLocalized('txt_reservation_info_title')}
      description={IMLocalized('txt_reservation_info_desc')}
      isBusy={isBusy}
    >
      <ThemedText weight="bold" color="gray2" style={styles.slot}>
        {params.title}
      </ThemedText>
      <VenueValue label={IMLocalized('txt_venue_name')} value={params.venueName} />
      <VenueValue label={IMLocalized('txt_date_and_time')} value={dateTimeOf(params.startTime, language)} />
      {params.freeInputArea && (
        <TextInputField
          label={params.freeInputAreaTitle}
          showRedRequirement
          multiline
          maxLength={400}
          textAlignVertical="top"
          value={freeText}
          onChangeText={setFreeText}
          style={styles.freeText}
        />
      )}
      {hasConsent ? (
        <View role="checkbox" aria-checked aria-disabled style={styles.consent}>
          <CheckBox isActive size={24} />
          <ThemedText color="gray2">{IMLocalized('txt_checkbox_agree')}</ThemedText>
        </View>
      ) : (
        <>
          <ThemedText size="m3" weight="bold" color="gray2">
            {IMLocalized('txt_inspection_consent')}
          </ThemedText>
          <BoldPartText
            size="m1"
            lineHeight={24}
            letterSpacing={0.8}
            bold={IMLocalized('txt_inspection_desc_bold')}
          >
            {IMLocalized('txt_inspection_desc')}
          </BoldPartText>
          <GradientButton onPress={() => openRoute('PCRCheck/ConsentForm')} style={styles.toConsent}>
            {IMLocalized('txt_confirmation_of_consent')}
          </GradientButton>
        </>
      )}
      <GradientButton
        size="xl"
        color={canReserve ? 'primary' : 'disabled'}
        disabled={!canReserve}
        isLoading={isBusy}
        onPress={() => void reserve(params, freeText)}
      >
        {IMLocalized(isOver ? 'txt_appointment_schedule_reverse_end' : 'txt_booking_is_done')}
      </GradientButton>
    </VenuePage>
  );
}

const styles = StyleSheet.create({
  slot: { marginBottom: 16 },
  freeText: { minHeight: 80, maxHeight: 150 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8, marginBottom: 24 },
  toConsent: { marginTop: 16, marginBottom: 32 },
});
