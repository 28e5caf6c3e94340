import { tavroApi } from '@/api/aiPlatform';
import { answerOpener, goBack, type ScreenProps } from '@/app/navigation';
import { useBusy } from '@/app/useBusy';
import { showAlert } from '@/platform/alert';
import { FloatingHeader } from '@/ui/FloatingHeader';
import { QrCodeScanner } from '@/ui/QrCodeScanner';
import { Screen } from '@/ui/Screen';

/** Finds the organisation that a registration code belongs to, for the form that asks for one. */
export function OrganizationQrModal({ route }: ScreenProps<'OrganizationQrModal'>) {
  const backTo = route.params?.backTo;
  const [, run] = useBusy();

  const onScanned = (registrationId: string) =>
    run(
      () => tavroApi.registration.registrationGetOrganizationFamily(registrationId).catch(() => undefined),
      (reply) => {
        const found = reply && {
          organization: [{ label: reply.data.name, value: reply.data.id }],
          registrationId,
        };
        if (backTo) answerOpener(backTo, found);
        else goBack();
        if (found) return;
        showAlert('Invalid QR', '適切な二次元バーコードを読み込んでください', [{ text: 'OK' }]);
      },
    );

  return (
    <Screen header={<FloatingHeader back statusBarColor="white" />}>
      <QrCodeScanner hasRefresh onScanned={onScanned} />
    </Screen>
  );
}
