import { useIsFocused } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { lookUpCode } from '@/app/lookUpCode';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CodeEntry } from '@/ui/CodeEntry';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { venueEntryTexts } from './texts';

/** Begins a booking: the code of the venue, from the camera or typed. */
export function VaccineReadQrScreen({ route: { params } }: ScreenProps<'Vaccine/VaccineReadQrScreen'>) {
  const texts = useScreenTexts(venueEntryTexts);
  const { token } = useAuth().state;
  const isFocused = useIsFocused();
  const [isBusy, run] = useBusy();

  const connect = (code: string, readOn = () => {}) =>
    run(
      async () => {
        if (!code) {
          await ask(IMLocalized('txt_app_name'), texts.errorEmptyVenueCode, [{ text: 'OK' }]);
          return readOn();
        }
        const { connectWithVenueUsingVenueCode } = tavroRailsApi.vaccinationData;
        return lookUpCode(connectWithVenueUsingVenueCode(token, code, params.patientId), readOn);
      },
      (venue) =>
        venue &&
        openRoute('Vaccine/VenueDetailsConfirmation', {
          ...params,
          venueId: venue.id,
          venueName: venue.name,
          IntervalDaysNextVaccination: venue.next_vaccination_interval_days,
          inputAreas: venue.input_areas ?? [],
        }),
    );

  return (
    <Screen header={<FloatingHeader back statusBarColor="white" />}>
      {/* Elsewhere the camera rests, and a typed code is gone. */}
      {isFocused && (
        <CodeEntry
          texts={{ description: texts.title, label: texts.venueCode, register: texts.register }}
          isLoading={isBusy}
          onInputText={(code) => void connect(code)}
          onScanned={(code, readOn) => (isBusy ? readOn() : void connect(code, readOn))}
        />
      )}
    </Screen>
  );
}
