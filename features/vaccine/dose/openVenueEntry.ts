import { cameraPermission } from '@/app/media/cameraPermission';
import { openRoute } from '@/app/navigation';
import type { RouteParams } from '@/app/routes';

/** Begins the booking of a dose, which reads the venue's code with the camera. */
export async function openVenueEntry(dose: RouteParams<'VaccineReadQrScreen'>) {
  if (!(await cameraPermission.explain('txt_camera_permission_venue_qrcode'))) return;
  if (await cameraPermission.obtain()) openRoute('VaccineReadQrScreen', dose);
  else cameraPermission.offerSettings();
}
