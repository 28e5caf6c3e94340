import { useDeviceToken } from '@/app/push/useDeviceToken';
import { useNotificationStep } from '@/app/push/useNotificationStep';
import { usePushMessages } from '@/app/push/usePushMessages';
import { useAccountLoad } from './useAccountLoad';
import { useInboxLoad } from './useInboxLoad';
import { useOrganisationStep } from './useOrganisationStep';
import { useReferenceLists } from './useReferenceLists';
import { useSession } from './useSession';
import { useUserLoad } from './useUserLoad';

/** All that happens by itself while the app runs. A component of its own, so that no screen is drawn again for it. */
export function SessionEffects() {
  useReferenceLists();
  useAccountLoad();
  useSession();
  useUserLoad();
  usePushMessages();
  useDeviceToken();
  useInboxLoad();
  useOrganisationStep();
  useNotificationStep();
  return null;
}
