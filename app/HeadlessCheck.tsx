import { AppRoot } from '@/app/AppRoot';

/** The system may start the app with no screen, only to hand it a push message. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  return isHeadless ? null : <AppRoot />;
}
