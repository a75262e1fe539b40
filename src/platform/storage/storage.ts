import * as SecureStore from 'expo-secure-store';
import { AsyncStorage } from 'expo-sqlite/kv-store';
import { Platform } from 'react-native';

/** A store for texts. A missing key reads as null. */
export interface TextStore {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(keys: string[]): Promise<void>;
}

const FOLDER = /\/Containers\/Data\/Application\/[\w-]+\//g;

/**
 * Each update of the app on an iPhone moves its files to another folder. Stored addresses, such as those of
 * files that still have to be sent, then lead to the old one.
 */
async function withPresentFolder(text: string): Promise<string> {
  if (!text.includes('/Containers/Data/Application/')) return text;
  const { Paths } = await import('expo-file-system');
  const [folder] = Paths.cache.uri.match(FOLDER) ?? [];
  return folder ? text.replace(FOLDER, folder) : text;
}

export const plainStore: TextStore & { keys(): Promise<string[]> } = {
  get: async (key) => {
    const text = await AsyncStorage.getItem(key);
    return text && withPresentFolder(text);
  },
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: (keys) => AsyncStorage.multiRemove(keys),
  keys: () => AsyncStorage.getAllKeys(),
};

/** An iPhone can start the app while it is locked. It then refuses to read texts that lack this setting. */
const READABLE_WHEN_LOCKED = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK };

/** The phone's encrypted store, for tokens. It can't list its keys. */
export const secretStore: TextStore = {
  get: async (key) => {
    const text = await SecureStore.getItemAsync(key);
    // Older versions of the app have stored it without the setting.
    if (Platform.OS === 'ios' && text !== null) {
      await secretStore.set(key, text).catch(() => undefined);
    }
    return text;
  },
  set: (key, text) => SecureStore.setItemAsync(key, text, READABLE_WHEN_LOCKED),
  remove: async (keys) => {
    await Promise.all(keys.map((key) => SecureStore.deleteItemAsync(key)));
  },
};
