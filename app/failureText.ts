import { IMLocalized } from '@/i18n/IMLocalized';
import { HttpError } from '@/platform/http';

/** Why a call failed, for the user: the server's own words where it gave any, else what can be done. */
export function failureText(error: unknown): string {
  const response = error instanceof HttpError ? error.response : undefined;
  const message = (response?.data as { message?: unknown } | undefined)?.message;
  if (typeof message === 'string' && message) return message;
  return IMLocalized(response ? 'txt_server_title' : 'txt_networkerror_description');
}
