import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { UserNotification } from '@/api/rails/notifications';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useMessageDispatch } from '@/app/stores/messages';
import { useBusy } from '@/app/useBusy';

/** Whether a notice is kept from the trash, and the way to change that; the inbox then loads its page again. */
export function useProtection({ id, is_lock }: UserNotification) {
  const { token } = useAuth().state;
  const dispatch = useMessageDispatch();
  const [isProtected, setProtected] = useState(!!is_lock);
  const [isBusy, run] = useBusy();
  const toggle = () =>
    run(async () => {
      accepted(await tavroRailsApi.notifications.updateLockMessage(token, { id, is_lock: !isProtected }));
      setProtected(!isProtected);
      dispatch({ type: 'REFRESH', isRefresh: true });
    });
  return { isProtected, isBusy, toggle };
}
