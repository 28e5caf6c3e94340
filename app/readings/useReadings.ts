import { useLayoutEffect, useState } from 'react';
import { useLanguage } from '@/i18n/useScreenTexts';
import { containsKanji } from './characters';
import { JapaneseConvert } from './JapaneseConvert';
import { Tokenizer, type FuriToken } from './Tokenizer';

const none: FuriToken[] = [];

/** The text's pieces with their readings; none until they are known, and none for those who don't use Japanese. */
export function useReadings(text: string, markup: string, wanted: boolean): FuriToken[] {
  const isWanted = useLanguage() === 'ja' && wanted;
  const [answer, setAnswer] = useState<{ text: string; tokens: FuriToken[] }>();

  // Before it is seen: a row that is chosen is drawn anew, and its known readings would blink.
  useLayoutEffect(() => {
    if (!isWanted || !containsKanji(text)) return;
    let current = true;
    const answerWith = (tokens: FuriToken[]) => {
      if (current) setAnswer({ text, tokens });
    };
    if (markup) answerWith(new Tokenizer(markup).parse());
    else JapaneseConvert.getInstance().convertToFurigara(text, answerWith);
    return () => {
      current = false;
    };
  }, [text, markup, isWanted]);

  return isWanted && answer?.text === text ? answer.tokens : none;
}
