import * as SecureStore from 'expo-secure-store';
import { wait } from './wait';

export type SecretStore = {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
};

// The app also runs while the phone is locked, when it gets a push message.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** The system's secure store. */
export const secret: SecretStore = {
  async get(key) {
    try {
      return await SecureStore.getItemAsync(key);
    } catch {
      // Android's fails now and then and answers a moment later: the user would be signed out for good.
      await wait(100);
      return SecureStore.getItemAsync(key);
    }
  },
  set: (key, value) => SecureStore.setItemAsync(key, value, options),
  remove: (key) => SecureStore.deleteItemAsync(key),
};
