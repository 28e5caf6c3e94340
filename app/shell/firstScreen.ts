import { session } from '@/app/session/session';
import { lazyScreen } from '@/ui/lazyScreen';

export const Home = lazyScreen(() => import('@/features/home'));
export const SignIn = lazyScreen(() => import('@/features/auth'));

/** Loads the screen to which the stored session will lead, while the start still waits for the network. */
export async function preloadFirstScreen() {
  const held = await session.read().catch(() => null);
  // The screen itself tells of a failure, and tries again.
  await (held?.token ? Home : SignIn).preload().catch(() => {});
}
