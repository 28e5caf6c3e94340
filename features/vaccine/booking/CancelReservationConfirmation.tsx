import { StyleSheet } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import type { SlotShowDetails } from '@/api/rails/vaccine';
import { ask } from '@/app/ask';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { accepted, resultOf } from '@/app/reply';
import type { RouteParams } from '@/app/routes';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useChanged } from '@/app/useChanged';
import { useLoaded } from '@/app/useLoaded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { Loading } from '@/ui/Loading';
import { OrganizationScreen } from '@/ui/OrganizationScreen';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';
import { useNotebookApart } from '../useNotebook';
import { BookedMember } from './BookedMember';
import { ShownValue } from './ShownValue';
import { bookingTexts, changeTexts } from './texts';
import { useVenueAreas, VenueAreas } from './VenueAreas';

/** The booking of a dose, to be moved or cancelled. */
export function CancelReservationConfirmation({
  route: { params },
}: ScreenProps<'Vaccine/CancelReservationConfirmation'>) {
  const texts = useScreenTexts(changeTexts);
  const { token } = useAuth().state;
  const { value: booking, ...loading } = useLoaded(
    token ? { token, recordId: params.vaccineRecordId } : undefined,
    [],
    ({ token, recordId }) =>
      tavroRailsApi.vaccinationData.getSlotShowDetailsAPI(token, recordId).then(resultOf),
  );
  // Not as outdated: a failure would take along what is being written.
  const reload = () => loading.reload();
  useChanged(['booking'], reload);
  return (
    <OrganizationScreen title={texts.title} description={texts.subTitle}>
      <BookedMember />
      {booking ? <Booking booking={booking} dose={params} reload={reload} /> : <Loading {...loading} />}
    </OrganizationScreen>
  );
}

interface Props {
  booking: SlotShowDetails;
  dose: RouteParams<'Vaccine/CancelReservationConfirmation'>;
  reload: () => unknown;
}

function Booking({ booking, dose, reload }: Props) {
  const texts = useScreenTexts(changeTexts);
  const { venueName, dateTime } = useScreenTexts(bookingTexts);
  const { areas, check, fields } = useVenueAreas(booking.input_areas ?? []);
  const { token } = useAuth().state;
  const [isBusy, run] = useBusy(useNotebookApart());
  const { vaccineRecordId, ...booked } = dose;
  const { vaccination_reservation_id: vaccinationReservationId } = booking;

  const chooseAnother = () => {
    if (!check()) return;
    openRoute('Vaccine/VaccinationScheduleSelection', {
      ...booked,
      venueId: booking.venue_id,
      venueName: booking.name,
      inputAreas: areas,
      isFromCancelVaccination: true,
      vaccinationReservationId,
    });
  };
  const cancel = () =>
    run(
      async () => {
        const isConfirmed = await ask(texts.confirmButton, texts.cancelMessage, [
          { text: texts.cancelButton, style: 'cancel' },
          { text: texts.cancelReservation, style: 'destructive', value: true },
        ]);
        if (!isConfirmed) return false;
        try {
          const { message } = accepted(
            await tavroRailsApi.vaccinationData.cancelVaccinationReservationsAPI(
              token,
              vaccinationReservationId,
            ),
          );
          await ask(IMLocalized('txt_app_name'), message, [{ text: texts.okButton }]);
          return true;
        } catch (error) {
          // It may have been moved or cancelled elsewhere.
          void reload();
          throw error;
        }
      },
      (isCancelled) => isCancelled && goBack(),
    );

  return (
    <>
      <ShownValue label={venueName}>{booking.name}</ShownValue>
      <ShownValue label={dateTime}>{booking.start_time}</ShownValue>
      <VenueAreas {...fields} />
      <GradientButton size="x" isLoading={isBusy} onPress={chooseAnother}>
        {texts.updateReservation}
      </GradientButton>
      <Touchable disabled={isBusy} onPress={() => void cancel()} style={styles.cancel}>
        <ThemedText size="m1" color="gray2" underline align="center">
          {texts.confirmButton}
        </ThemedText>
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  cancel: { minHeight: 44, justifyContent: 'center', marginTop: 12 },
});
