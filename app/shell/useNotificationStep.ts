import { useEffect } from 'react';
import { load } from '@/app/load';
import { openRoute } from '@/app/navigation';
import { pushNotifications } from '@/app/push/pushNotifications';
import { useAuth } from '@/app/stores/auth';

/** After a log-in, offers to allow notifications unless they are allowed. */
export function useNotificationStep() {
  const { state, dispatch } = useAuth();
  const isPending = state.fromAuthFlow && state.flagNeedDisplayNotificationScreen;

  useEffect(() => {
    if (!isPending) return;
    return load(async (whileWanted) => {
      if (await whileWanted(pushNotifications.allowsNotificationsAsync())) {
        dispatch({ type: 'UPDATE_NOTIFICATION_SCREEN_STATUS', flagNeedDisplayNotificationScreen: false });
      } else {
        openRoute('NotificationSettingModal');
      }
    });
  }, [isPending, dispatch]);
}
