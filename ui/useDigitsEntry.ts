import { useState } from 'react';
import { digitsOf } from '@/app/helpers/typed';

/**
 * For a field that holds digits alone. What is typed stands as it is until the field is left: to rewrite it while an
 * input method still composes it would double its digits. What has more digits than `most` isn't taken.
 */
export function useDigitsEntry(digits: string, onChangeText: (typed: string) => void, most = Infinity) {
  const [typed, setTyped] = useState<string>();
  return {
    value: typed ?? digits,
    onChangeText(text: string) {
      if (digitsOf(text).length > most) return;
      setTyped(text);
      onChangeText(text);
    },
    onBlur: () => setTyped(undefined),
  };
}
