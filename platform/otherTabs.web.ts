import type { onOtherTab as onPhones } from './otherTabs';

export const onOtherTab: typeof onPhones = (listener) => {
  // Safari tells a page that its back button brings back nothing of what was stored meanwhile.
  const onShow = ({ persisted }: PageTransitionEvent) => persisted && listener();
  window.addEventListener('storage', listener);
  window.addEventListener('pageshow', onShow);
  return () => {
    window.removeEventListener('storage', listener);
    window.removeEventListener('pageshow', onShow);
  };
};
