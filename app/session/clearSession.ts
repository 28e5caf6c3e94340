import { resetStores } from '@/app/stores/createStore';
import { session } from './session';

/**
 * Clears all that the device stores and signs the account out of the app. The main stack then shows the log-in
 * screens by itself.
 */
export async function clearSession() {
  // Whatever the device's store answers, nobody stays signed in who was told otherwise.
  await session.clearDevice().catch((error) => console.warn(error));
  resetStores();
}
