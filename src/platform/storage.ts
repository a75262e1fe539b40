import * as SecureStore from 'expo-secure-store';
import { AsyncStorage } from 'expo-sqlite/kv-store';

/** Texts by key. An absent value is null; a store that fails rejects. */
export interface TextStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(keys: string[]): Promise<void>;
  keys(): Promise<string[]>;
}

/** The secure store can't list its keys: whoever empties it goes by these. */
export const secretKeys: string[] = ['access_Token', 'guestAccessToken', 'temp_access_Token'];

export const plainStore: TextStore = {
  get: (key) => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (keys) => AsyncStorage.multiRemove(keys),
  keys: () => AsyncStorage.getAllKeys(),
};

export const secretStore: TextStore = {
  get: (key) => SecureStore.getItemAsync(key),
  set: (key, text) => SecureStore.setItemAsync(key, text),
  remove: async (keys) => {
    await Promise.all(keys.map((key) => SecureStore.deleteItemAsync(key)));
  },
  keys: async () => {
    const texts = await Promise.all(secretKeys.map((key) => SecureStore.getItemAsync(key)));
    return secretKeys.filter((_key, index) => texts[index] !== null);
  },
};
