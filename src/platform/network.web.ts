export async function isConnected(): Promise<boolean | null> {
  return navigator.onLine;
}
