import { useEffect, useState } from 'react';
import { appconf, ReleaseChannel } from '@/app/appconf';
import { http, type HttpError } from '@/platform/http';
import { settings } from '@/settings';
import { createPlainStack } from './createPlainStack';
import { MainStack } from './MainStack';
import { mainStackWasShown, MainWrapperStack } from './MainWrapperStack';
import { NetworkErrorScreen } from './NetworkErrorScreen';
import { ServerErrorScreen } from './ServerErrorScreen';

const screens = { MainWrapperStack, MainStack, NetworkErrorScreen, ServerErrorScreen };

const Stack = createPlainStack();

/**
 * Asks whether the service is stopped, without making the app wait for the answer. It reads no store and
 * changes its state only for an error: another render would mount the whole app afresh.
 */
export function RootStack() {
  const [shown, setShown] = useState<keyof typeof screens>(() =>
    mainStackWasShown() ? 'MainStack' : 'MainWrapperStack',
  );

  useEffect(() => {
    serviceIsStopped().then(
      (stopped) => stopped && setShown('ServerErrorScreen'),
      (error) => {
        console.warn('error', error);
        setShown('NetworkErrorScreen');
      },
    );
  }, []);

  return (
    <Stack.Navigator>
      <Stack.Screen key={shown} name={shown} component={screens[shown]} />
    </Stack.Navigator>
  );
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
