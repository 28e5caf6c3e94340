import { useEffect } from 'react';
import { usePatients } from '@/app/stores/patients';
import { Vaccine } from '@/features/vaccine/vaccineRoutes';
import { lazyScreen } from '@/ui/lazyScreen';

export const Home = lazyScreen(() => import('@/features/home'));
export const Consultation = lazyScreen(() => import('@/features/consultation'));
export const Message = lazyScreen(() => import('@/features/inbox'));
export const Profile = lazyScreen(() => import('@/features/profile'));

/** What people open every day, the most wanted first */
const nextScreens = [Consultation, Message, Profile, Vaccine];

/** The home shows itself once it has the members; then there is time for what is opened from it. */
export function useNextScreen() {
  const isHomeShown = usePatients().state.patients.length > 0;
  useEffect(() => {
    if (isHomeShown) nextScreens.forEach((screen) => screen.preloadWhenIdle());
  }, [isHomeShown]);
}
