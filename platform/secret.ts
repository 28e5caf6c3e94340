import * as SecureStore from 'expo-secure-store';
import { wait } from './wait';

export type SecretStore = {
  get(key: string): Promise<string | null>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
};

// The app also runs while the phone is locked, when it gets a push message.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Android's store fails now and then and answers a moment later: the user would be signed out for good. */
async function persist<Result>(call: () => Promise<Result>) {
  try {
    return await call();
  } catch {
    await wait(100);
    return call();
  }
}

/** The system's secure store. */
export const secret: SecretStore = {
  get: (key) => persist(() => SecureStore.getItemAsync(key)),
  set: (key, value) => persist(() => SecureStore.setItemAsync(key, value, options)),
  remove: (key) => SecureStore.deleteItemAsync(key),
};
