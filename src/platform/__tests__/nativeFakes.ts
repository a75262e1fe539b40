import type { DatabaseSync } from 'node:sqlite';

/** Replaces native modules in tests. The database and the stores work, and are empty for each test file. */

jest.mock('expo-sqlite', () => ({
  openDatabaseAsync: async () => {
    const { DatabaseSync: Sqlite } =
      jest.requireActual<typeof import('node:sqlite')>('node:sqlite');
    // Each opening makes a new, empty database, which is gone with its connection.
    const file: DatabaseSync = new Sqlite(':memory:');
    return {
      runAsync: async (sql: string, values: (string | number | null)[]) =>
        file.prepare(sql).run(...values),
      getAllAsync: async (sql: string, values: (string | number | null)[]) =>
        file
          .prepare(sql)
          .all(...values)
          .map(asOnPhones),
    };
  },
}));

/** Phones end each text of a row before its first null character. */
const asOnPhones = (row: object) =>
  Object.fromEntries(
    Object.entries(row).map(([name, value]) => [
      name,
      typeof value === 'string' ? value.split('\0')[0] : value,
    ]),
  );

jest.mock('expo-sqlite/kv-store', () => {
  const texts = new Map<string, string>();
  return {
    AsyncStorage: {
      // `??` turns only a missing key into null. A stored empty text comes back as it is.
      getItem: async (key: string) => texts.get(key) ?? null,
      setItem: async (key: string, text: string) => void texts.set(key, text),
      multiRemove: async (keys: string[]) => keys.forEach((key) => texts.delete(key)),
      getAllKeys: async () => [...texts.keys()],
    },
  };
});

jest.mock('expo-secure-store', () => jest.requireActual('./fakes/secureStore'));

jest.mock('@react-native-community/netinfo', () => ({
  configure: () => undefined,
  addEventListener: () => undefined,
  fetch: async () => ({ isConnected: true }),
}));

jest.mock('expo-notifications', () => ({
  addNotificationResponseReceivedListener: () => undefined,
  dismissAllNotificationsAsync: async () => undefined,
  getLastNotificationResponse: () => null,
  setNotificationHandler: () => undefined,
}));
