/** A phone keeps answers in its cache, which goes with the login. */
export const unkept: RequestInit = {};

/** Asks once. Null when the phone can't tell. */
export async function isConnected(): Promise<boolean | null> {
  const { fetch } = await import('@react-native-community/netinfo');
  return (await fetch()).isConnected;
}

/** Hears when the phone is back in reach of a network. */
export async function onConnected(listener: () => void) {
  const { addEventListener, configure } = await import('@react-native-community/netinfo');
  // It would ask a stranger's server again and again.
  configure({ reachabilityShouldRun: () => false });
  addEventListener((state) => void (state.isConnected && listener()));
}
