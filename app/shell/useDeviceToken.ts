import { useEffect } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { load } from '@/app/load';
import { deviceTokenRegistration } from '@/app/push/deviceToken';
import { pushNotifications, registeredPushToken } from '@/app/push/pushNotifications';
import { useAuth } from '@/app/stores/auth';
import { device } from '@/platform/device';
import { push } from '@/platform/push';

/** Tells the server where push messages for the signed-in user go. */
export function useDeviceToken() {
  const { state, dispatch } = useAuth();
  const { token, authId } = state;

  useEffect(() => {
    if (!token) return;
    return load(async (whileWanted) => {
      if (!authId) {
        const { data } = await whileWanted(tavroRailsApi.getUserIdFromToken.getUserId(token));
        // The new id runs this effect again.
        if (data.result?.user_id) dispatch({ type: 'UPDATE_AUTH_ID', authId: data.result.user_id });
        return;
      }

      if (push.asksUnprompted && !(await whileWanted(pushNotifications.allowsNotificationsAsync()))) {
        await whileWanted(pushNotifications.requestPermissionsAsync());
      }
      const deviceToken = await whileWanted(registeredPushToken());
      if (!deviceToken) return;
      const version = device.os === 'ios' ? device.appVersion : device.buildVersion;
      const details = { token: deviceToken, version, devise_name: device.model };
      await tavroRailsApi.deviseToknes.postDeviseToken(token, deviceTokenRegistration(authId, details));
    });
  }, [token, authId, dispatch]);
}
