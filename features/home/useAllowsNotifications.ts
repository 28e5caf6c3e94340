import { useEffect, useState } from 'react';
import { pushNotifications } from '@/app/push/pushNotifications';
import { useReturn } from '@/app/useReturn';

/** Unknown at first. It may change while the user is in the system's settings. */
export function useAllowsNotifications() {
  const [allows, setAllows] = useState<boolean>();
  const check = () => void pushNotifications.allowsNotificationsAsync().then(setAllows);
  useEffect(check, []);
  useReturn(check, 0);
  return allows;
}
