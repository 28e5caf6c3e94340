import { tavroRailsApi } from '@/api/rails';
import { deviceTokenRegistration } from '@/app/push/deviceToken';
import { pushNotifications, registerForPush } from '@/app/push/pushNotifications';
import { resultOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useLoaded } from '@/app/useLoaded';
import { useNeeded } from '@/app/useNeeded';
import { useReturn } from '@/app/useReturn';
import { device } from '@/platform/device';
import { push } from '@/platform/push';

/** Tells the server where push messages for the signed-in user go. */
export function useDeviceToken() {
  const { state, dispatch } = useAuth();
  const { token, authId } = state;

  useNeeded(authId ? undefined : token, [], async (token, whileWanted) => {
    const { user_id } = resultOf(await whileWanted(tavroRailsApi.getUserIdFromToken.getUserId(token)));
    dispatch({ type: 'UPDATE_AUTH_ID', authId: user_id });
  });

  const account = token && authId ? { token, authId } : undefined;
  const { value: deviceToken, reload } = useLoaded(account, [], async (_, whileWanted) => {
    if (push.asksUnprompted && !(await whileWanted(pushNotifications.allowsNotificationsAsync()))) {
      await whileWanted(pushNotifications.requestPermissionsAsync());
    }
    return registerForPush();
  });
  // The service that gives the token may have been out of reach.
  useReturn(() => deviceToken ?? reload());

  useNeeded(deviceToken && account ? { ...account, deviceToken } : undefined, [], async (registered) => {
    const version = device.os === 'ios' ? device.appVersion : device.buildVersion;
    const details = { token: registered.deviceToken, version, devise_name: device.model };
    await tavroRailsApi.deviseToknes.postDeviseToken(
      registered.token,
      deviceTokenRegistration(registered.authId, details),
    );
  });
}
