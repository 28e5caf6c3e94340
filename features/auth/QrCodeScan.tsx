import { tavroApi } from '@/api/aiPlatform';
import { goBack, openRoute } from '@/app/navigation';
import { useBusy } from '@/app/useBusy';
import { showAlert } from '@/platform/alert';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { QrCodeScanner } from '@/ui/QrCodeScanner';
import { Screen } from '@/ui/Screen';
import { useRegistrationDispatch } from './store';

/** What a pre-registration code holds. */
const uuid = /^[0-9a-f]{8}-[0-9a-f]{4}-[0-5][0-9a-f]{3}-[089ab][0-9a-f]{3}-[0-9a-f]{12}$/;

/** Takes the code of an account that an employer has reserved, and asks for what the reservation lacks. */
export function QrCodeScan() {
  const dispatch = useRegistrationDispatch();
  const [, run] = useBusy();

  const refuse = (reason: string) => {
    showAlert(reason);
    goBack();
  };

  const handleBarCodeScanned = (code: string) => {
    const authId = code.trim();
    if (!uuid.test(authId)) return refuse('正しい二次元バーコードを読み取ってください');
    return run(
      () => tavroApi.auth.authPatientGetStatus(authId),
      ({ data: account }) => {
        if (!account.reserved) return refuse('この二次元バーコードは無効です');
        dispatch({ type: 'UPDATE_AUTH_ID', authId });
        if (!account.first_name || !account.last_name) openRoute('Auth/NameRegistration');
        else if (account.gender && account.date_of_birth) openRoute('Auth/PasswordRegistration');
        else openRoute('Auth/ProfileRegistration', {});
      },
    );
  };

  return (
    <Screen header={<FloatingHeader back statusBarColor="white" />}>
      <QrCodeScanner hasRefresh onScanned={handleBarCodeScanned} />
    </Screen>
  );
}
