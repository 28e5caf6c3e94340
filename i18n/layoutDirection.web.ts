import type { setLayoutDirection as onPhones } from './layoutDirection';

export const setLayoutDirection: typeof onPhones = (isRTL) => {
  document.documentElement.dir = isRTL ? 'rtl' : 'ltr';
};
