import { lazyScreen } from '@/ui/lazyScreen';

/** One for its route and for whoever loads it ahead: what was loaded by another one is still awaited. */
export const Vaccine = lazyScreen(() => import('.'));
