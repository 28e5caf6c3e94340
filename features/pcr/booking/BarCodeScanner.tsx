import { useIsFocused } from '@react-navigation/native';
import { Vibration } from 'react-native';
import { tavroRailsApi } from '@/api/rails';
import { lookUpCode } from '@/app/lookUpCode';
import { goBack, openRoute } from '@/app/navigation';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { IMLocalized } from '@/i18n/IMLocalized';
import { CodeEntry } from '@/ui/CodeEntry';
import { Screen } from '@/ui/Screen';
import { TitleHeader } from '@/ui/TitleHeader';

/** Finds the venue of a test by the code that hangs there. */
export function BarCodeScanner() {
  const { token } = useAuth().state;
  const isFocused = useIsFocused();
  const [isBusy, run] = useBusy();

  const connect = (venue_code: string, readOn = () => {}) =>
    run(
      () => lookUpCode(tavroRailsApi.checkPCR.connectToVenue(token, { venue_code }), readOn),
      (venue) =>
        venue &&
        openRoute('PCRCheck/VenueNameInput', {
          venueName: venue.name,
          venueId: venue.id,
          freeInputAreaTitle: venue.free_input_area_title,
          freeInputArea: venue.free_input_area,
        }),
    );
  const scan = (code: string, readOn: () => void) => {
    if (isBusy) return readOn();
    Vibration.vibrate(100);
    void connect(code, readOn);
  };
  return (
    <Screen
      header={
        <TitleHeader
          transparent
          right={{ icon: 'multiply', label: IMLocalized('txt_close'), onPress: goBack }}
        />
      }
    >
      <CodeEntry
        texts={{
          description: IMLocalized('txt_qr_code_scan_desc'),
          label: IMLocalized('txt_inspection_venue_code'),
          register: IMLocalized('txt_register'),
        }}
        needsText
        kinds="any"
        hasCamera={isFocused}
        isLoading={isBusy}
        onScanned={scan}
        onInputText={(code) => void connect(code)}
      />
    </Screen>
  );
}
