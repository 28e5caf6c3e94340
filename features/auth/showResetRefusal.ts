import { showAlert } from '@/platform/alert';

/** Tells why the server doesn't let the password be reset. */
export function showResetRefusal({ status, message = '' }: { status: number; message?: string }) {
  showAlert(status === 0 ? message : `response error ${message}`);
}
