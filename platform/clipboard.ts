import { setStringAsync } from 'expo-clipboard';
import { Platform, ToastAndroid } from 'react-native';

export const clipboard = {
  /** Copies a text. Android tells the user so, older ones with `notice`; false where the app must do it. */
  async copy(text: string, notice: string): Promise<boolean> {
    if (!(await setStringAsync(text))) throw new Error('The text was not copied');
    if (Platform.OS !== 'android') return false;
    if (Platform.Version < 33) ToastAndroid.show(notice, ToastAndroid.SHORT);
    return true;
  },
};
