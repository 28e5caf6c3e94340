import { useEffect } from 'react';
import { session } from '@/app/session/session';
import { usePatients } from '@/app/stores/patients';
import { lazyScreen } from '@/ui/lazyScreen';

export const Home = lazyScreen(() => import('@/features/home'));
export const Consultation = lazyScreen(() => import('@/features/consultation'));

/** Loads the home, if the stored session will lead there, while the start still waits for the network. */
export async function preloadHome() {
  const held = await session.read().catch(() => null);
  // The screen itself tells of a failure, and tries again.
  if (held?.token) await Home.preload().catch(() => {});
}

/** The home shows itself once it has the members; what people come for is the next thing they open. */
export function useNextScreen() {
  const isHomeShown = usePatients().state.patients.length > 0;
  useEffect(() => {
    if (isHomeShown) Consultation.preloadWhenIdle();
  }, [isHomeShown]);
}
