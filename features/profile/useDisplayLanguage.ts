import { useEffect, useState } from 'react';
import { setLocale } from '@/app/helpers/dateLocale';
import { useAuth } from '@/app/stores/auth';
import { IMLocalized } from '@/i18n/IMLocalized';
import {
  deviceLanguage,
  isAppLanguage,
  readLanguage,
  storeLanguage,
  type AppLanguage,
} from '@/i18n/language';

/** The display language that the settings show, and the way to choose another. */
export function useDisplayLanguage() {
  const { isVeltoUser } = useAuth().state;
  const [language, setLanguage] = useState(() => IMLocalized('txt_language'));

  useEffect(() => {
    readLanguage()
      .then((stored) => {
        const code = stored || deviceLanguage();
        if (stored || isAppLanguage(code)) setLanguage(code);
      })
      .catch((error) => console.warn('display language', String(error)));
  }, []);

  async function choose(code: AppLanguage) {
    if (!isVeltoUser) setLocale(code);
    try {
      await storeLanguage(code);
      setLanguage(code);
    } catch (error) {
      console.warn('display language', String(error));
    }
  }
  return [language, choose] as const;
}
