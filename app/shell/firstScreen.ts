import { useEffect } from 'react';
import { usePatients } from '@/app/stores/patients';
import { lazyScreen } from '@/ui/lazyScreen';

export const Home = lazyScreen(() => import('@/features/home'));
export const Consultation = lazyScreen(() => import('@/features/consultation'));

/** The home shows itself once it has the members; what people come for is the next thing they open. */
export function useNextScreen() {
  const isHomeShown = usePatients().state.patients.length > 0;
  useEffect(() => {
    if (isHomeShown) Consultation.preloadWhenIdle();
  }, [isHomeShown]);
}
