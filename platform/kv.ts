import AsyncStorage from '@react-native-async-storage/async-storage';

/** Entries that are also kept in memory; undefined until the device's store has answered. */
const held = new Map<string, string | null | undefined>();

const listeners = new Set<() => void>();

const note = (key: string, value: string | null) => {
  if (!held.has(key) || held.get(key) === value) return;
  held.set(key, value);
  listeners.forEach((listener) => listener());
};

/**
 * The device's key-value store. Calls are carried out in the order in which they are made, on phones by the
 * store's own queue, in the browser at once.
 */
export const kv = {
  async get(key: string): Promise<string | null> {
    const value = await AsyncStorage.getItem(key);
    note(key, value);
    return value;
  },
  async set(key: string, value: string): Promise<void> {
    try {
      await AsyncStorage.setItem(key, value);
    } finally {
      // A browser that keeps nothing can still be told something, for as long as the page is open.
      note(key, value);
    }
  },
  async remove(...keys: string[]): Promise<void> {
    await AsyncStorage.multiRemove(keys);
    keys.forEach((key) => note(key, null));
  },
  /** Empties the store, but for the entries whose keys begin with `kept`. */
  async clear(kept?: string): Promise<void> {
    // Those are never taken out and put back: the app may end in between.
    const keys = await AsyncStorage.getAllKeys();
    await kv.remove(...keys.filter((key) => kept === undefined || !key.startsWith(kept)));
  },
  /** Keeps an entry in memory from now on, and gives the way to its last known value, for what can't wait. */
  hold(key: string): () => string | null | undefined {
    held.set(key, undefined);
    return () => held.get(key);
  },
  /** Calls back when an entry that is held has changed; gives the way to stop. */
  onHeld(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
