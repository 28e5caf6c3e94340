import { useAuth } from '@/app/stores/auth';
import { readLanguage } from '@/i18n/language';

/** Gives the way to the language in which the server is asked for what it keeps of a check. */
export function useCheckLanguage() {
  const { isVeltoUser } = useAuth().state;
  return async () => (await readLanguage()) || (isVeltoUser ? 'en' : 'ja');
}
