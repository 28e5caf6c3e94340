import { openRoute } from '@/app/navigation';
import type { PlainRoute } from '@/app/routes';
import { IMLocalized } from '@/i18n/IMLocalized';
import { cameraPermission } from './cameraPermission';

/** Opens a screen that takes an organisation's code by the camera or typed, so that it is of use without the camera. */
export async function openCodeReader(route: PlainRoute) {
  if (!(await cameraPermission.explain('txt_camera_permission_organization_qrcode'))) return;
  const open = () => openRoute(route);
  if (await cameraPermission.obtain()) open();
  else
    cameraPermission.offerSettings({
      text: IMLocalized('txt_go_straight_affiliation_regist'),
      onPress: open,
    });
}
