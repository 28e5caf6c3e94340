import { useEffect } from 'react';
import { tavroRailsApi } from '@/api/rails';
import { load } from '@/app/load';
import { resultsOf } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useMessageDispatch } from '@/app/stores/messages';

/** Loads the newest notices, by which the bell of the home shows whether one is unread. */
export function useInboxLoad() {
  const { token } = useAuth().state;
  const dispatch = useMessageDispatch();

  useEffect(() => {
    if (!token) return;
    return load(async (whileWanted) => {
      const reply = await whileWanted(tavroRailsApi.notifications.getNotificationList(token, { page: 1 }));
      dispatch({ type: 'INIT', messages: resultsOf(reply) });
    });
  }, [token, dispatch]);
}
