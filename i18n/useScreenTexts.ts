import { useSyncExternalStore } from 'react';
import { IMLocalized } from './IMLocalized';
import { isAppLanguage, knownLanguage, onLanguage, type AppLanguage } from './language';

/** One set of texts for each display language; the Japanese one says which texts there are. */
export type ScreenTexts<T> = { ja: T } & Record<Exclude<AppLanguage, 'ja'>, NoInfer<T>>;

/** Which texts stand in for a missing or unknown display language. "lookup" follows the key tables. */
type TextFallback = 'ja' | 'en' | 'lookup';

export function chooseTexts<T>(
  tables: ScreenTexts<T>,
  code: string | null | undefined,
  fallback: TextFallback = 'ja',
): T {
  if (isAppLanguage(code)) return tables[code];
  const keysAreJapanese = IMLocalized('txt_language') === 'ja';
  if (fallback === 'ja') return tables.ja;
  if (fallback === 'en') return code || !keysAreJapanese ? tables.en : tables.ja;
  return keysAreJapanese ? tables.ja : tables.en;
}

/** The display language: undefined until the device's store has answered, null while none is stored. */
export const useLanguage = () => useSyncExternalStore(onLanguage, knownLanguage);

/** The screen's own texts in the user's display language: Japanese until that is known. */
export function useScreenTexts<T>(tables: ScreenTexts<T>, fallback?: TextFallback): T {
  const code = useLanguage();
  return code === undefined ? tables.ja : chooseTexts(tables, code, fallback);
}
