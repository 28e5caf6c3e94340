import type { keepPage as phoneKeepPage } from './keepPage';

const askFirst = (event: BeforeUnloadEvent) => event.preventDefault();

export const keepPage: typeof phoneKeepPage = () => {
  window.addEventListener('beforeunload', askFirst);
  return () => window.removeEventListener('beforeunload', askFirst);
};
