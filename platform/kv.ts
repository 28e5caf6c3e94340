import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * The device's key-value store. Calls are carried out in the order in which they are made, on phones by the
 * store's own queue, in the browser at once.
 */
export const kv = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(key),
  set: (key: string, value: string): Promise<void> => AsyncStorage.setItem(key, value),
  remove: (...keys: string[]): Promise<void> => AsyncStorage.multiRemove(keys),
  clear: (): Promise<void> => AsyncStorage.clear(),
};
