import { SessionEnded } from '@/api/client/SessionEnded';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ask } from './ask';
import { failureText } from './showRequestError';

/** Tells why a call has failed, for a task that goes on once the user has read it. */
export async function tellFailure(error: unknown) {
  if (error instanceof SessionEnded) throw error;
  await ask(IMLocalized('txt_app_name'), failureText(error), [{ text: IMLocalized('txt_OK') }]);
}
