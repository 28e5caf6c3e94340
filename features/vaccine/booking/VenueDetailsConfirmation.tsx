import { View } from 'react-native';
import { goBack, openRoute, type ScreenProps } from '@/app/navigation';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { GradientButton } from '@/ui/GradientButton';
import { OrganizationScreen } from '@/ui/OrganizationScreen';
import { ShownValue } from './ShownValue';
import { bookingTexts, venueTexts } from './texts';
import { useVenueAreas, VenueAreas } from './VenueAreas';

/** The venue that a code stands for, with what it asks. */
export function VenueDetailsConfirmation({
  route: { params },
}: ScreenProps<'Vaccine/VenueDetailsConfirmation'>) {
  const texts = useScreenTexts(venueTexts);
  const { venueName, returnBack } = useScreenTexts(bookingTexts);
  const { areas, check, fields } = useVenueAreas(params.inputAreas);
  const goOn = () => {
    if (check()) openRoute('Vaccine/VaccinationScheduleSelection', { ...params, inputAreas: areas });
  };
  return (
    <OrganizationScreen title={texts.title} description={texts.message}>
      <ShownValue label={venueName}>{params.venueName}</ShownValue>
      <VenueAreas {...fields} />
      <View style={{ gap: 16, marginTop: 8 }}>
        <GradientButton size="x" onPress={goOn}>
          {texts.makeReservation}
        </GradientButton>
        <GradientButton size="x" color="gray6" onPress={goBack}>
          {returnBack}
        </GradientButton>
      </View>
    </OrganizationScreen>
  );
}
