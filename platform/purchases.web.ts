import { settings } from '@/settings';
import type { Purchases } from './purchases';
import { testPurchases } from './testPurchases';

const refuse = async () => {
  throw new Error('A browser has no app store');
};

export const purchases: Purchases =
  settings.releaseChannel === 'development'
    ? testPurchases
    : { hasStore: false, products: refuse, buy: refuse, finish: refuse, unfinished: async () => [] };
