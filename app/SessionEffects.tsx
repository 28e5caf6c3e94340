import { useAccountLoad } from '@/app/useAccountLoad';
import { useDeviceToken } from '@/app/useDeviceToken';
import { useInboxLoad } from '@/app/useInboxLoad';
import { useNotificationStep } from '@/app/useNotificationStep';
import { useOrganisationStep } from '@/app/useOrganisationStep';
import { usePushMessages } from '@/app/usePushMessages';
import { useReferenceLists } from '@/app/useReferenceLists';
import { useSession } from '@/app/useSession';
import { useUserLoad } from '@/app/useUserLoad';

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
