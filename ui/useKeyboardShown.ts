import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether the keyboard on the screen is shown; never in a browser. */
export function useKeyboardShown() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => setShown(true));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setShown(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isShown;
}
