import type * as onPhones from './layoutDirection';

export const setLayoutDirection: typeof onPhones.setLayoutDirection = (isRTL) => {
  document.documentElement.dir = isRTL ? 'rtl' : 'ltr';
};

/** A page is laid out anew at once. */
export const followLanguage: typeof onPhones.followLanguage = async () => {};
