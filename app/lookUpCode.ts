import { SessionEnded } from '@/api/client/SessionEnded';
import type { ApiEnvelope } from '@/api/rails/rows';
import { IMLocalized } from '@/i18n/IMLocalized';
import { ask } from './ask';
import { resultOf } from './reply';
import { failureText } from './showRequestError';

/**
 * What a code stands for. `readOn` lets the camera look for another one, once the user knows what was wrong with this
 * one: still in sight, it would be read again behind the message.
 */
export async function lookUpCode<Result>(call: Promise<{ data: ApiEnvelope<Result> }>, readOn: () => void) {
  try {
    return resultOf(await call);
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    await ask(IMLocalized('txt_app_name'), failureText(error), [{ text: IMLocalized('txt_OK') }]);
    readOn();
  }
}
