import { tavroRailsApi } from '@/api/rails';
import type { TestReservationDetail } from '@/api/rails/checkPCR';
import { ask } from '@/app/ask';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { accepted, resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useLanguage } from '@/i18n/useScreenTexts';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { ThemedText } from '@/ui/ThemedText';
import { useTestsApart } from '../useTests';
import { dateTimeOf } from './dateTimeOf';
import { VenuePage, VenueValue } from './VenuePage';

/** A booked test, to be moved or cancelled. */
export function ReservationChanging({ route: { params } }: ScreenProps<'PCRCheck/ReservationChanging'>) {
  const { token } = useAuth().state;
  const language = useLanguage();
  const [isBusy, run] = useBusy(useTestsApart());
  const { value: reservation, ...loading } = useLoaded(
    params.test_record_id,
    ['booking', 'bookingCancellation'],
    (test_record_id) => tavroRailsApi.checkPCR.slotShow(token, { test_record_id }).then(resultOf),
  );

  const cancel = async ({ test_reservation_id }: TestReservationDetail) => {
    const isSure = await ask(
      IMLocalized('btn_cancel_reservation'),
      IMLocalized('txt_confirm_cancel_reservation'),
      [{ text: IMLocalized('txt_cancel') }, { text: IMLocalized('txt_cancel_reservation'), value: true }],
    );
    if (!isSure) return;
    await run(
      async () => accepted(await tavroRailsApi.checkPCR.cancelReservation(token, { test_reservation_id })),
      goBack,
    );
  };
  const change = (held: TestReservationDetail) =>
    openRoute('PCRCheck/AppointmentSchedule', {
      venueName: held.name,
      venueId: held.test_venue_id,
      freeInputAreaTitle: held.free_input_area_title,
      freeInputText: held.free_input_text,
      freeInputArea: held.free_input_area,
      testReservationId: held.test_reservation_id,
    });
  return (
    <VenuePage
      header={<FloatingHeader close={goBack} />}
      title={IMLocalized('txt_your_reservation_status')}
      description={IMLocalized('txt_reserved_with_following_content')}
      isBusy={isBusy}
    >
      {!reservation ? (
        <Loading {...loading} />
      ) : (
        <>
          <VenueValue label={IMLocalized('txt_venue_name')} value={reservation.name} />
          <VenueValue
            label={IMLocalized('txt_date_and_time')}
            value={dateTimeOf(reservation.start_time, language)}
          />
          {reservation.free_input_area && (
            <VenueValue label={reservation.free_input_area_title} value={reservation.free_input_text ?? ''} />
          )}
          <GradientButton size="xl" onPress={() => change(reservation)}>
            {IMLocalized('btn_reservation_change_button')}
          </GradientButton>
          <ThemedText
            color="gray2"
            underline
            align="center"
            onPress={() => void cancel(reservation)}
            style={{ alignSelf: 'center', marginTop: 16, padding: 10 }}
          >
            {IMLocalized('btn_cancel_reservation')}
          </ThemedText>
        </>
      )}
    </VenuePage>
  );
}
