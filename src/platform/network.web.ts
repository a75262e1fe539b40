export async function isConnected(): Promise<boolean | null> {
  return navigator.onLine;
}

export async function onConnected(listener: () => void) {
  addEventListener('online', listener);
}
