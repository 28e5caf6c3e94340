import { useEffect, useState, type ComponentType } from 'react';
import { appconf, ReleaseChannel } from '@/api/client/appconf';
import { hasUnsaved } from '@/app/unsaved';
import { http, type HttpError } from '@/platform/http';
import { settings } from '@/settings';
import { MainStack } from './MainStack';
import { NetworkErrorScreen } from './NetworkErrorScreen';
import { ServerErrorScreen } from './ServerErrorScreen';

/**
 * Asks whether the service is stopped, without making the app wait for the answer. It reads no store and
 * changes its state only for an error: another render would draw the whole app anew.
 */
export function RootStack() {
  const [Shown, show] = useState<ComponentType>(() => MainStack);

  useEffect(() => {
    // It may come 20 s late, over somebody who has begun to write: they will hear of it when they send.
    const giveWay = (screen: ComponentType) => hasUnsaved() || show(() => screen);
    serviceIsStopped().then(
      (stopped) => stopped && giveWay(ServerErrorScreen),
      (error: HttpError) => {
        console.warn('error', error);
        // What answers, but with a page that tells of its trouble, is no phone without a network.
        giveWay(error.response ? ServerErrorScreen : NetworkErrorScreen);
      },
    );
  }, []);

  return <Shown />;
}

async function serviceIsStopped(): Promise<boolean> {
  const { production, development } = settings.servers.maintenance;
  const url =
    appconf.release_channel === ReleaseChannel.PRODUCTION
      ? `${production}/prod/maintenance-check/1`
      : `${development}/dev/maintenance-check/1`;
  const { data } = await http({ method: 'GET', url, responseType: 'json' }).catch((error: HttpError) => {
    // An answer with data is one, whatever its status: the network is there.
    if (typeof error.response?.data === 'object') return error.response;
    throw error;
  });
  return (data as { isStopped?: boolean } | null)?.isStopped === true;
}
