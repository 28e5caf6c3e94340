import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';

/** Tells why the server doesn't let the password be reset. */
export function showResetRefusal({ status, message = '' }: { status?: number; message?: string }) {
  showAlert(status === 0 ? message || IMLocalized('txt_server_title') : `response error ${message}`);
}
