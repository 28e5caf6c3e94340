import { setLocale } from '@/app/helpers/dateLocale';
import { useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';
import { deviceLanguage, isAppLanguage, storeLanguage, type AppLanguage } from '@/i18n/language';
import { useLanguage } from '@/i18n/useScreenTexts';

/** The display language that the settings show, and the way to choose another. */
export function useDisplayLanguage() {
  const { isVeltoUser } = useAuth().state;
  const own = deviceLanguage();
  const language = useLanguage() || (isAppLanguage(own) ? own : IMLocalized('txt_language'));

  async function choose(code: AppLanguage) {
    if (!isVeltoUser) setLocale(code);
    try {
      await storeLanguage(code);
    } catch (error) {
      console.warn('display language', String(error));
    }
  }
  return [language, choose] as const;
}
