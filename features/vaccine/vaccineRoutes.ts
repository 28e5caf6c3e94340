import { lazyScreen } from '@/ui/lazyScreen';

/** One for the start, which loads it ahead, and for its route: another `lazyScreen` would wait for it once more. */
export const Vaccine = lazyScreen(() => import('.'));
