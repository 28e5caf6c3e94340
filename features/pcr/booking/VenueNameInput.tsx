import { openRoute, type ScreenProps } from '@/app/navigation';
import { IMLocalized } from '@/i18n/IMLocalized';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { GradientButton } from '@/ui/GradientButton';
import { VenuePage, VenueValue } from './VenuePage';

/** Whether the code belongs to the venue that the user means. */
export function VenueNameInput({ route: { params } }: ScreenProps<'PCRCheck/VenueNameInput'>) {
  const canGoOn = Boolean(params.venueId && params.venueName);
  return (
    <VenuePage
      header={<FloatingHeader back />}
      title={IMLocalized('txt_venue_name_input_title')}
      description={IMLocalized('txt_venue_name_input_desc')}
    >
      <VenueValue label={IMLocalized('txt_venue_name')} value={params.venueName} />
      <GradientButton
        size="xl"
        color={canGoOn ? 'primary' : 'disabled'}
        disabled={!canGoOn}
        onPress={() => openRoute('PCRCheck/AppointmentSchedule', params)}
      >
        {IMLocalized('txt_reservation_schedule_selection')}
      </GradientButton>
    </VenuePage>
  );
}
