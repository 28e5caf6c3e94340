import { useRef } from 'react';
import { tavroApi } from '@/api/aiPlatform';
import { answerOpener, goBack, type ScreenProps } from '@/app/navigation';
import { showAlert } from '@/platform/alert';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { QrCodeScanner } from '@/ui/QrCodeScanner';
import { Screen } from '@/ui/Screen';

/** Finds the organisation that a registration code belongs to, for the form that asks for one. */
export function OrganizationQrModal({ route }: ScreenProps<'OrganizationQrModal'>) {
  const backTo = route.params?.backTo;
  const isHandled = useRef(false);

  const onScanned = async (registrationId: string) => {
    if (isHandled.current) return;
    isHandled.current = true;
    const answer = (result?: object) => (backTo ? answerOpener(backTo, { ...result }) : goBack());
    try {
      const { data } = await tavroApi.registration.registrationGetOrganizationFamily(registrationId);
      answer({ organization: [{ label: data.name, value: data.id }], registrationId });
    } catch {
      answer();
      showAlert('Invalid QR', '適切な二次元バーコードを読み込んでください', [{ text: 'OK' }], {
        cancelable: false,
      });
    }
  };

  return (
    <Screen header={<FloatingHeader back statusBarColor="white" />}>
      <QrCodeScanner hasRefresh onScanned={onScanned} />
    </Screen>
  );
}
