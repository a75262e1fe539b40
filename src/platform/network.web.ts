/** Said with a request whose answer the browser shall not keep beside what the app stores. */
export const unkept: RequestInit = { cache: 'no-store' };

export async function isConnected(): Promise<boolean | null> {
  return navigator.onLine;
}

export async function onConnected(listener: () => void) {
  addEventListener('online', listener);
}
