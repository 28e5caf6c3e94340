import { cameraPermission } from '@/app/media/cameraPermission';
import { openRoute } from '@/app/navigation';
import { GradientButton } from '@/ui/GradientButton';
import { OrganizationScreen } from '@/ui/OrganizationScreen';

async function scanCode() {
  const goesOn =
    (await cameraPermission.isRemembered()) ||
    (await cameraPermission.explain('txt_camera_permission_organization_qrcode'));
  if (!goesOn) return;
  if (await cameraPermission.obtain()) openRoute('Auth/QrCodeScan');
  else cameraPermission.offerSettings();
}

/** For employees whose company has reserved an account for them. */
export const Organization = () => (
  <OrganizationScreen
    title="会社契約の方へ"
    description="会社でご契約されている社員の方はこちらよりログインをお願いします。"
  >
    <GradientButton size="xl" icon="qrcodeScan" onPress={scanCode}>
      二次元バーコードでログイン
    </GradientButton>
  </OrganizationScreen>
);
