import { SessionEnded } from '@/api/client/SessionEnded';
import { Unanswered } from '@/api/client/Unanswered';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert } from '@/platform/alert';
import { HttpError } from '@/platform/http';
import { Refusal, wasAnswered } from './reply';

/** The server's own words where it gave any; without an answer, what the user can do. */
function explain(error: unknown): [title: string, message?: string] {
  if (error instanceof Unanswered) {
    return [IMLocalized('txt_unanswered_title'), IMLocalized(`txt_unanswered_${error.outcome}`)];
  }
  if (error instanceof Refusal) return [error.message || IMLocalized('txt_server_title')];
  const response = error instanceof HttpError ? error.response : undefined;
  if (!response) return [IMLocalized('txt_networkerror_title'), IMLocalized('txt_networkerror_description')];
  const { message } = (response.data ?? {}) as { message?: unknown };
  return [typeof message === 'string' && message ? message : IMLocalized('txt_server_title')];
}

/** Tells the user why a request has failed. */
export function showRequestError(error: unknown) {
  if (!(error instanceof SessionEnded)) showAlert(...explain(error));
}

/** The same in one text, for a place that words the rest itself. */
export function failureText(error: unknown): string {
  const [title, message = title] = explain(error);
  return message;
}

/** Why something could not be loaded; the network is blamed only where no answer came. */
export const loadFailure = (error: unknown) =>
  wasAnswered(error) ? failureText(error) : IMLocalized('txt_load_failed');
