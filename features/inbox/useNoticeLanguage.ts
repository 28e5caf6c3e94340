import { useState } from 'react';
import { useLanguage, useScreenTexts, type ScreenTexts } from '@/i18n/useScreenTexts';

/** A notice screen's own texts: in the display language, until a translation into another one is chosen. */
export function useNoticeLanguage<T>(tables: ScreenTexts<T> & Partial<Record<string, T>>) {
  const stored = useLanguage();
  const [chosen, choose] = useState('');
  const texts = useScreenTexts(tables, 'en');
  return {
    /** For dates: a missing one counts as Japanese. */
    language: chosen || stored,
    texts: chosen ? (tables[chosen] ?? tables.en) : texts,
    choose,
  };
}
