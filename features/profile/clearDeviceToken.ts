import { tavroRailsApi } from '@/api/rails';
import { registeredPushTokens } from '@/app/push/pushNotifications';
import { wait } from '@/platform/wait';

/** How long a log-out waits for it at the most, ms */
const patience = 3000;

/** Ends the push messages for this device. Nobody is kept in the account because that fails or takes long. */
export async function clearDeviceToken(token: string | undefined) {
  try {
    await Promise.race([deleteTokens(token), wait(patience)]);
  } catch (error) {
    console.warn('device token', String(error));
  }
}

async function deleteTokens(token: string | undefined) {
  const deviceTokens = await registeredPushTokens();
  await Promise.all(deviceTokens.map((one) => tavroRailsApi.deviseToknes.deleteToken(token, one)));
}
