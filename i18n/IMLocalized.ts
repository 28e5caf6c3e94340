import { device } from '@/platform/device';
import { translation_en } from './keys/en';
import { translation_ja } from './keys/ja';

export type TextKey = keyof typeof translation_ja | keyof typeof translation_en;

type KeyTable = Partial<Record<TextKey, string>>;

/** The key table for each locale code. Only "ja" and "en" are ever made current. */
export const translationGetters: Record<'ja' | 'en', KeyTable> & Record<string, KeyTable> = {
  ja: translation_ja,
  'ja-US': translation_ja,
  'ja-JP': translation_ja,
  en: translation_en,
  'en-HK': translation_en,
  'en-US': translation_en,
  'en-JP': translation_en,
  'en-IN': translation_en,
  'en-UK': translation_en,
  'en-GB': translation_en,
};

let lookupLanguage = chooseLookupLanguage(false);

function chooseLookupLanguage(isVeltoUser: boolean): 'ja' | 'en' {
  return !isVeltoUser && device.localeTag.includes('ja') ? 'ja' : 'en';
}

/** Makes the key table of the device and the session current; the user's display language has no say here. */
export function setLookup(isVeltoUser: boolean) {
  lookupLanguage = chooseLookupLanguage(isVeltoUser);
}

/** The text of a key in the current table. Call it while drawing: the current table may change with the session. */
export function IMLocalized(key: TextKey): string {
  return (
    translationGetters[lookupLanguage][key] ??
    translation_ja[key as keyof typeof translation_ja] ??
    translation_en[key as keyof typeof translation_en]
  );
}
