import type { onOtherTab as onPhones } from './otherTabs';

export const onOtherTab: typeof onPhones = (listener) => {
  window.addEventListener('storage', listener);
  return () => window.removeEventListener('storage', listener);
};
