export interface Point {
  latitude: number;
  longitude: number;
}

/** The position of the device, in the system's format. Chat messages contain all of it as JSON. */
export interface Position {
  coords: Point & {
    /** Metres. */
    accuracy: number | null;
    altitude: number | null;
    altitudeAccuracy: number | null;
    heading: number | null;
    speed: number | null;
  };
  timestamp: number;
}

/** "off": the app has the permission, but the device's location is turned off, or there is no signal. */
type Reading = { kind: 'found'; position: Position } | { kind: 'denied' } | { kind: 'off' };

/** How long to wait for a signal, in milliseconds. */
const PATIENCE = 20_000;
/** Without this, a browser always returns its first position. Phones ignore the option. */
const NOW = { maximumAge: 0 } as object;

/** Reads the position of the device. Asks for permission first, if needed. */
export async function readPosition(): Promise<Reading> {
  try {
    const location = await import('expo-location');
    const { status } = await location.requestForegroundPermissionsAsync();
    if (status !== 'granted') return { kind: 'denied' };
    // If the location is turned off, Android asks the person to turn it on, which can take a while.
    await location.enableNetworkProviderAsync();
    const waited = new Promise<never>((_, reject) => setTimeout(reject, PATIENCE));
    const position = await Promise.race([location.getCurrentPositionAsync(NOW), waited]);
    return { kind: 'found', position };
  } catch {
    return { kind: 'off' };
  }
}
