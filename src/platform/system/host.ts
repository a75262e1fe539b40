import Constants from 'expo-constants';

/** The machine that the bundle came from: in development the local server runs there too. */
export function bundlerHost(): string {
  return Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
}

export function pageSettings<T>(): Partial<T> {
  return {};
}
