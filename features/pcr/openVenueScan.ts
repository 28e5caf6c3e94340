import { accessTexts, explainAccess, obtainAccess, offerSettings } from '@/app/media/mediaAccess';
import { openRoute } from '@/app/navigation';

/** The first step of a booking: the venue's code. The system is asked for the camera each time. */
export async function openVenueScan() {
  const texts = accessTexts('camera', 'txt_camera_permission_venue_qrcode');
  if (!(await explainAccess(texts))) return;
  if (await obtainAccess('camera')) openRoute('PCRCheck/BarCodeScanner');
  else offerSettings(texts);
}
