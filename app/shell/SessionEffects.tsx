import { useEffect } from 'react';
import { tellOfCameraEnd } from '@/app/media/cameraEnd';
import { forgetPicked } from '@/platform/traces';
import { useNextScreen } from './firstScreen';
import { useAccountLoad } from './useAccountLoad';
import { useDeviceToken } from './useDeviceToken';
import { useInboxLoad } from './useInboxLoad';
import { useNotificationStep } from './useNotificationStep';
import { useOrganisationStep } from './useOrganisationStep';
import { usePushMessages } from './usePushMessages';
import { useReferenceLists } from './useReferenceLists';
import { useSession } from './useSession';
import { useUserLoad } from './useUserLoad';

/** All that happens by itself while the app runs. A component of its own, so that no screen is drawn again for it. */
export function SessionEffects() {
  useReferenceLists();
  useAccountLoad();
  useSession();
  useUserLoad();
  const reloadInbox = useInboxLoad();
  usePushMessages(reloadInbox);
  useDeviceToken();
  useOrganisationStep();
  useNotificationStep();
  useNextScreen();
  useEffect(() => {
    for (const task of [tellOfCameraEnd, forgetPicked]) task().catch((error) => console.warn(error));
  }, []);
  return null;
}
