import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { IMLocalized } from './IMLocalized';
import {
  isAppLanguage,
  knownLanguage,
  readLanguage,
  readOrInitialiseLanguage,
  type AppLanguage,
} from './language';

/** One set of texts for each display language; the Japanese one says which texts there are. */
export type ScreenTexts<T> = { ja: T } & Record<Exclude<AppLanguage, 'ja'>, NoInfer<T>>;

/** Which texts stand in for a missing or unknown display language. "lookup" follows the key tables. */
type TextFallback = 'ja' | 'en' | 'lookup';

export interface ScreenTextsRule {
  /** "ja" when left out. */
  fallback?: TextFallback;
  /** Read the display language again each time the screen regains focus. */
  reread?: boolean;
  /** Read it again, too, when this value changes. */
  rereadOn?: unknown;
  /** Store the device's language where none is stored yet. */
  initialise?: boolean;
  /** Told the code at every read, a missing one as null. */
  onRead?: (code: string | null) => void;
}

export function chooseTexts<T>(
  tables: ScreenTexts<T>,
  code: string | null,
  fallback: TextFallback = 'ja',
): T {
  if (isAppLanguage(code)) return tables[code];
  const keysAreJapanese = IMLocalized('txt_language') === 'ja';
  if (fallback === 'ja') return tables.ja;
  if (fallback === 'en') return code || !keysAreJapanese ? tables.en : tables.ja;
  return keysAreJapanese ? tables.ja : tables.en;
}

/** The screen's own texts in the user's display language: Japanese until that has been read. */
export function useScreenTexts<T>(tables: ScreenTexts<T>, rule: ScreenTextsRule = {}): T {
  const { fallback, reread = false, initialise = false, rereadOn } = rule;
  const navigation = useContext(NavigationContext);
  const [code, setCode] = useState(knownLanguage);
  const onRead = useRef(rule.onRead);
  useEffect(() => {
    onRead.current = rule.onRead;
  });

  useEffect(() => {
    let mounted = true;
    const read = async () => {
      const stored = await (initialise ? readOrInitialiseLanguage() : readLanguage());
      if (!mounted) return;
      setCode(stored);
      onRead.current?.(stored);
    };
    const readQuietly = () => void read().catch(() => {});
    readQuietly();
    const unsubscribe = reread ? navigation?.addListener('focus', readQuietly) : undefined;
    return () => {
      mounted = false;
      unsubscribe?.();
    };
  }, [initialise, navigation, reread, rereadOn]);

  return code === undefined ? tables.ja : chooseTexts(tables, code, fallback);
}
