import { useState } from 'react';
import { useLatestLoad } from '@/app/useLatestLoad';
import { DropDown } from '@/ui/DropDown';
import { googleTranslationText } from './translation';

const languages = [
  { label: 'オリジナル', value: '' },
  { label: '日本語（Japanese）', value: 'ja' },
  { label: 'English', value: 'en' },
  { label: 'Tiếng Việt (Vietnamese)', value: 'vi' },
  { label: 'हिंदी (Hindi)', value: 'hi' },
  { label: 'português (Portuguese)', value: 'pt' },
  { label: '汉语（Chinese）', value: 'zh' },
  { label: '(Arabic) عربى', value: 'ar' },
  { label: 'Español (Spanish)', value: 'es' },
  { label: '한국어 (Korean)', value: 'ko' },
  { label: 'Français (French)', value: 'fr' },
  { label: 'Indonesian', value: 'id' },
  { label: 'Tagalog', value: 'tl' },
  { label: 'မြန်မာစာ (Myanmar)', value: 'my' },
];

interface Props {
  /** The text as it was written: every translation starts from it. */
  targetText: string;
  /** Given the text to show and its language: an empty one for the text as it was written. */
  translatedAction: (text: string, language: string) => void;
}

/** Offers a notice in another language. The newest choice counts. */
export function TranslationPicker({ targetText, translatedAction }: Props) {
  const [value, setValue] = useState<string>();
  const [isBusy, setBusy] = useState(false);
  const start = useLatestLoad();

  const choose = (language: string) => {
    setValue(language);
    start(async (whileWanted) => {
      const isTranslated = !!language && !!targetText;
      setBusy(isTranslated);
      if (!isTranslated) return translatedAction(targetText, language);
      try {
        translatedAction(await whileWanted(googleTranslationText(language, targetText)), language);
      } catch (error) {
        console.warn('Dịch thất bại:', String(error));
      }
      setBusy(false);
    });
  };
  return (
    <DropDown
      items={languages}
      value={value}
      placeholder="Translation（翻訳）"
      isBusy={isBusy}
      onChoose={(item) => choose(item.value)}
    />
  );
}
