import { tavroRailsApi } from '@/api/rails';
import { registeredPushTokens } from '@/app/push/pushNotifications';

/** Ends the push messages for this device. Nobody is kept in the account because that fails. */
export async function clearDeviceToken(token: string | undefined) {
  try {
    const deviceTokens = await registeredPushTokens();
    await Promise.all(deviceTokens.map((one) => tavroRailsApi.deviseToknes.deleteToken(token, one)));
  } catch (error) {
    console.warn('device token', String(error));
  }
}
