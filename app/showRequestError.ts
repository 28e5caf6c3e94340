import type { Outcome } from '@/api/client/call';
import { SessionEnded } from '@/api/client/SessionEnded';
import { Unanswered } from '@/api/client/Unanswered';
import { IMLocalized } from '@/i18n/IMLocalized';
import { showAlert, type AlertButton } from '@/platform/alert';
import { HttpError } from '@/platform/http';
import { hasRoute, openOver } from './navigation';
import { Refusal, wasAnswered } from './reply';
import type { RouteTarget } from './routes';

/** Where the outcome of a call stands in a list of the whole family. */
const places: Partial<Record<Outcome, RouteTarget>> = {
  consultation: { screen: 'MedicalRecord/ConsultationRecordList' },
  cancellation: { screen: 'MedicalRecord/ConsultationRecordList' },
  member: { screen: 'Profile/Family' },
};

/** The server's own words where it gave any; without an answer, what the user can do. */
function explain(error: unknown): [title: string, message?: string] {
  if (error instanceof Unanswered) {
    return [IMLocalized('txt_unanswered_title'), IMLocalized(`txt_unanswered_${error.outcome}`)];
  }
  if (error instanceof Refusal) return [error.message || IMLocalized('txt_server_title')];
  // Such as an empty page in place of an answer
  if (!(error instanceof HttpError)) return [IMLocalized('txt_server_title')];
  const { response } = error;
  if (!response) return [IMLocalized('txt_networkerror_title'), IMLocalized('txt_networkerror_description')];
  const { message } = (response.data ?? {}) as { message?: unknown };
  return [typeof message === 'string' && message ? message : IMLocalized('txt_server_title')];
}

/**
 * Tells the user why a request has failed. Without an answer it offers a look at where the outcome stands: that is
 * `seenAt` where each member has a list of their own. What is written stays below.
 */
export function showRequestError(error: unknown, seenAt?: RouteTarget) {
  if (error instanceof SessionEnded) return;
  const [title, message] = explain(error);
  const place = error instanceof Unanswered ? (seenAt ?? places[error.outcome]) : undefined;
  const buttons: AlertButton[] = [{ text: IMLocalized('txt_OK') }];
  if (place && hasRoute(place.screen)) {
    buttons.push({ text: IMLocalized('txt_unanswered_look'), onPress: () => openOver(place) });
  }
  showAlert(title, message, buttons);
}

/** The same in one text, for a place that words the rest itself. */
export function failureText(error: unknown): string {
  const [title, message = title] = explain(error);
  return message;
}

/** Why something could not be loaded; the network is blamed only where no answer came. */
export const loadFailure = (error: unknown) =>
  wasAnswered(error) ? failureText(error) : IMLocalized('txt_load_failed');
