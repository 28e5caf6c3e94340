import { useEffect, useState } from 'react';
import { Dimensions, Keyboard } from 'react-native';

/** How much the keyboard covers at the lower end of the window, px; never anything in a browser. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      // Android's own figure leaves out the navigation bar.
      setHeight(Dimensions.get('window').height - endCoordinates.screenY),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height;
}

export const useKeyboardShown = () => useKeyboardHeight() > 0;
