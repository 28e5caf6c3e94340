import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

/** Tells why a new account can't have this number. */
export const showNumberRefusal = (reason = IMLocalized('txt_enterValidPhoneNo')) =>
  showAlert(IMLocalized('txt_registerPhoneFailureTitle'), reason);
