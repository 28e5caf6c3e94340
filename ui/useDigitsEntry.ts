import { useState } from 'react';

/**
 * For a field that holds digits alone. What is typed stands as it is until the field is left: to rewrite it while an
 * input method still composes it would double its digits.
 */
export function useDigitsEntry(digits: string, onChangeText: (typed: string) => void) {
  const [typed, setTyped] = useState<string>();
  return {
    value: typed ?? digits,
    onChangeText(text: string) {
      setTyped(text);
      onChangeText(text);
    },
    onBlur: () => setTyped(undefined),
  };
}
