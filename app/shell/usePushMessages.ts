import { useEffect, useEffectEvent, useRef } from 'react';
import { openRoute, pushRoute } from '@/app/navigation';
import { displayNotification } from '@/app/push/pushNotifications';
import { isSignedIn, useAuth } from '@/app/stores/auth';
import { useCoupons } from '@/app/stores/coupons';
import { hasUnsaved } from '@/app/unsaved';
import { push, type PushData } from '@/platform/push';
import { closeDialogs } from '@/ui/DialogWindow';

/** Shows the messages that arrive while the app is open, and opens what a tapped notification is about. */
export function usePushMessages(reloadInbox: () => Promise<void>) {
  const { state } = useAuth();
  const {
    state: { scannedId },
    dispatch,
  } = useCoupons();
  /** The coupon screens act on a change, so a coupon that is scanned twice is taken away before it is set again. */
  const scannedAgain = useRef<number>(undefined);

  const handleNotification = useEffectEvent((data: PushData) => {
    if (!isSignedIn(state)) return;
    closeDialogs();
    if (data.type === 'AttendBodyTemperatureBot') openRoute('Consultation', { diseaseType: 'StudentCheck' });
    else {
      // The stack may stand at an older notice, over an inbox that was loaded before this message. Going back to it
      // would close what is being written over it.
      const open = hasUnsaved() ? pushRoute : openRoute;
      open('Message/Inbox', { hasNew: true });
    }
  });

  const handleMessage = useEffectEvent((data: PushData) => {
    if (data.type !== 'Coupon_Used') {
      displayNotification(data).catch((error) => console.warn(error));
      void reloadInbox();
      return;
    }
    if (!data.coupon_id) return;
    if (String(scannedId) === data.coupon_id) {
      scannedAgain.current = scannedId;
      dispatch({ type: 'SCANNED' });
    } else {
      dispatch({ type: 'SCANNED', id: Number(data.coupon_id) });
    }
  });

  useEffect(() => {
    const stops = [push.onTap(handleNotification), push.onForeground(handleMessage)];
    push.launchedBy().then(
      (data) => data && handleNotification(data),
      (error) => console.warn(error),
    );
    return () => stops.forEach((stop) => stop());
  }, []);

  useEffect(() => {
    if (scannedId !== undefined || !scannedAgain.current) return;
    dispatch({ type: 'SCANNED', id: scannedAgain.current });
    scannedAgain.current = undefined;
  }, [scannedId, dispatch]);
}
