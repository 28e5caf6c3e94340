import { useAuth } from '@/app/stores/auth';
import { useLanguage } from '@/i18n/useScreenTexts';

/** The language in which the server is asked for what it keeps of a check. */
export function useCheckLanguage() {
  const { isVeltoUser } = useAuth().state;
  return useLanguage() || (isVeltoUser ? 'en' : 'ja');
}
