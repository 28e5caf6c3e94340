import { forgetCityTrip } from '@/app/session/cityTrip';
import { clearSession } from '@/app/session/clearSession';
import { useAuth } from '@/app/stores/auth';
import { useBusy } from '@/app/useBusy';
import { analytics } from '@/platform/analytics';
import { clearDeviceToken } from './clearDeviceToken';

/** Gives the way out of the account; the main stack then shows the log-in screens by itself. */
export function useLogOut() {
  const { token } = useAuth().state;
  const [isLoggingOut, run] = useBusy();

  const logOut = () =>
    run(async () => {
      await forgetCityTrip().catch((error) => console.warn(error));
      await clearDeviceToken(token);
      await clearSession();
      analytics.reset();
    });
  return { logOut, isLoggingOut };
}
