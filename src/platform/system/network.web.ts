/**
 * An option for requests whose answers must not stay in the browser's cache, since the app can't delete them
 * there.
 */
export const unkept: RequestInit = { cache: 'no-store' };

export async function isConnected(): Promise<boolean | null> {
  return navigator.onLine;
}

export async function onConnected(listener: () => void) {
  addEventListener('online', listener);
}
