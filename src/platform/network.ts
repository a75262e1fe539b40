/** Asks once. Null when the phone can't tell. */
export async function isConnected(): Promise<boolean | null> {
  const { fetch } = await import('@react-native-community/netinfo');
  return (await fetch()).isConnected;
}
