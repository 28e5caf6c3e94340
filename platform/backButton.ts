import { BackHandler } from 'react-native';

export interface BackButtonTarget {
  canGoBack: () => boolean;
  goBack: () => void;
}

export const backButton = {
  /** Connects the browser's back button; a phone's own is the navigator's affair. */
  connect: (_target: BackButtonTarget) => {},
  /** To be called when the screen has changed. */
  update: () => {},
  /** Lets the back button do nothing until the function that this gives is called; open dialogs still close. */
  hold(): () => void {
    const holder = BackHandler.addEventListener('hardwareBackPress', () => true);
    return () => holder.remove();
  },
};
