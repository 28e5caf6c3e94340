import { useState } from 'react';
import { tavroRailsApi } from '@/api/rails';
import type { UserNotification } from '@/api/rails/notifications';
import { accepted } from '@/app/reply';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';

/** Whether a notice is kept from the trash, and the way to change that. */
export function useProtection({ id, is_lock }: UserNotification) {
  const { token } = useAuth().state;
  const [isProtected, setProtected] = useState(!!is_lock);
  const [isBusy, run] = useBusy();
  const toggle = () =>
    run(async () => {
      accepted(await tavroRailsApi.notifications.updateLockMessage(token, { id, is_lock: !isProtected }));
      setProtected(!isProtected);
    });
  return { isProtected, isBusy, toggle };
}
