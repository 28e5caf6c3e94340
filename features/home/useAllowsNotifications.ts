import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { pushNotifications } from '@/app/push/pushNotifications';

/** Unknown at first. It may change while the user is in the system's settings. */
export function useAllowsNotifications() {
  const [allows, setAllows] = useState<boolean>();
  useEffect(() => {
    const check = () => void pushNotifications.allowsNotificationsAsync().then(setAllows);
    check();
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && check());
    return () => subscription.remove();
  }, []);
  return allows;
}
