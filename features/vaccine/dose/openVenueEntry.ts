import { cameraPermission } from '@/app/media/cameraPermission';
import { openRoute } from '@/app/navigation';
import type { RouteParams } from '@/app/routes';

/** Begins the booking of a dose, which reads the venue's code with the camera. */
export const openVenueEntry = (dose: RouteParams<'Vaccine/VaccineReadQrScreen'>) =>
  cameraPermission.ifGranted('txt_camera_permission_venue_qrcode', () =>
    openRoute('Vaccine/VaccineReadQrScreen', dose),
  );
