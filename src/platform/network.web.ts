/** Goes with requests whose answers the browser must not cache: nobody could delete them from there. */
export const unkept: RequestInit = { cache: 'no-store' };

export async function isConnected(): Promise<boolean | null> {
  return navigator.onLine;
}

export async function onConnected(listener: () => void) {
  addEventListener('online', listener);
}
