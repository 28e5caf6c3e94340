import { useState } from 'react';
import { cutTranslation } from './translation';

interface Texts {
  title: string;
  body: string;
}

/**
 * A notice's title and body as they are shown, and what `TranslationPicker` needs to translate both at once. Where a
 * translation comes back in one piece, `whole` says what is made of it.
 */
export function useNoticeTranslation(
  { title, body }: Texts,
  separator: string,
  whole: (text: string) => Texts = (text) => ({ title: text, body: '' }),
) {
  const [translated, setTranslated] = useState<Texts>();
  return {
    ...(translated ?? { title, body }),
    targetText: `${title}${separator}${body}`,
    translatedAction: (text: string, language: string) =>
      setTranslated(language ? (cutTranslation(text, title, separator) ?? whole(text)) : undefined),
  };
}
