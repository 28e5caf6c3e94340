import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { HttpError } from '@/platform/http';

/** Tells the user that a request has failed: the server is in trouble, or nothing answered at all. */
export function showRequestError(error: unknown) {
  if (error instanceof HttpError && error.response) return showAlert(IMLocalized('txt_server_title'));
  showAlert(IMLocalized('txt_networkerror_title'), IMLocalized('txt_networkerror_description'));
}
