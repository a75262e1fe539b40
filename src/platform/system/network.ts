/** Phones may cache answers, because their cache is deleted at the logout. */
export const unkept: RequestInit = {};

/** Whether there is a connection now. Null if the phone doesn't know, undefined if it can't be asked. */
export async function isConnected(): Promise<boolean | null | undefined> {
  try {
    const { fetch } = await import('@react-native-community/netinfo');
    return (await fetch()).isConnected;
  } catch {
    return undefined;
  }
}

/** Calls `listener` each time the phone has a connection again. */
export async function onConnected(listener: () => void) {
  const { addEventListener, configure } = await import('@react-native-community/netinfo');
  configure({
    // Otherwise the library would regularly send requests to a public server to test the connection.
    reachabilityShouldRun: () => false,
    // Otherwise it would first report a connection when Android loses one.
    useNativeReachability: false,
  });
  addEventListener((state) => {
    if (state.isConnected) listener();
  });
}
