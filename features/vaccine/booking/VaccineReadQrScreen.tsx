import { useIsFocused } from '@react-navigation/native';
import { tavroRailsApi } from '@/api/rails';
import { ask } from '@/app/ask';
import { openRoute, type ScreenProps } from '@/app/navigation';
import { resultOf } from '@/app/reply';
import { failureText } from '@/app/showRequestError';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { useWhileOpen } from '@/app/useWhileOpen';
import { IMLocalized } from '@/i18n/IMLocalized';
import { useScreenTexts } from '@/i18n/useScreenTexts';
import { CodeEntry } from '@/ui/CodeEntry';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { Screen } from '@/ui/Screen';
import { venueEntryTexts } from './texts';

/** Begins a booking: the code of the venue, from the camera or typed. */
export function VaccineReadQrScreen({ route: { params } }: ScreenProps<'VaccineReadQrScreen'>) {
  const texts = useScreenTexts(venueEntryTexts);
  const { token } = useAuth().state;
  const isFocused = useIsFocused();
  const whileOpen = useWhileOpen();
  const [isBusy, run] = useBusy();

  const tell = (message: string) => ask(IMLocalized('txt_app_name'), message, [{ text: 'OK' }]);
  /** Gives whether a venue was found; a failure has been read by then. */
  const connect = async (code: string): Promise<boolean> => {
    if (!code) {
      await tell(texts.errorEmptyVenueCode);
      return false;
    }
    try {
      const reply = tavroRailsApi.vaccinationData.connectWithVenueUsingVenueCode(
        token,
        code,
        params.patientId,
      );
      const venue = resultOf(await whileOpen(reply));
      openRoute('VenueDetailsConfirmation', {
        ...params,
        venueId: venue.id,
        venueName: venue.name,
        IntervalDaysNextVaccination: venue.next_vaccination_interval_days,
        inputAreas: venue.input_areas ?? [],
      });
      return true;
    } catch (error) {
      await tell(failureText(error));
      return false;
    }
  };

  const scan = async (code: string) => {
    let isFound = false;
    await run(async () => (isFound = await connect(code)));
    return isFound;
  };

  return (
    <Screen header={<FloatingHeader back statusBarColor="white" />}>
      {/* Elsewhere the camera rests, and a typed code is gone. */}
      {isFocused && (
        <CodeEntry
          texts={{ description: texts.title, label: texts.venueCode, register: texts.register }}
          isLoading={isBusy}
          onInputText={(code) => void run(() => connect(code))}
          onScanned={(code, next) => void scan(code).then((isFound) => isFound || next())}
        />
      )}
    </Screen>
  );
}
