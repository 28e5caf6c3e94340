import { tavroRailsApi } from '@/api/rails';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useMessageDispatch } from '@/app/stores/messages';
import { useNeeded } from '@/app/useNeeded';
import { useReturn } from '@/app/useReturn';

/** Loads the newest notices, by which the bell of the home shows whether one is unread; gives the way to load them anew. */
export function useInboxLoad() {
  const { token } = useAuth().state;
  const dispatch = useMessageDispatch();

  const { reload } = useNeeded(token, [], async (token, whileWanted) => {
    const reply = await whileWanted(tavroRailsApi.notifications.getNotificationList(token, { page: 1 }));
    dispatch({ type: 'INIT', messages: accepted(reply).results ?? [] });
  });
  useReturn(reload);
  return reload;
}
