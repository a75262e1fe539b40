export interface Point {
  latitude: number;
  longitude: number;
}

/** Where the device is, as the system says it. It keeps all its members when it is written as JSON. */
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

/** "off": the device may tell, but can't: its location is turned off, or no signal comes. */
type Reading = { kind: 'found'; position: Position } | { kind: 'denied' } | { kind: 'off' };

const PATIENCE = 20_000;
/** A browser otherwise tells for ever where it was first; phones don't know this option. */
const NOW = { maximumAge: 0 } as object;

/** Asks for the permission where it's needed, then reads once where the device is. */
export async function readPosition(): Promise<Reading> {
  try {
    const { getCurrentPositionAsync, requestForegroundPermissionsAsync } =
      await import('expo-location');
    const { status } = await requestForegroundPermissionsAsync();
    if (status !== 'granted') return { kind: 'denied' };
    const waited = new Promise<never>((_, reject) => setTimeout(reject, PATIENCE));
    const position = await Promise.race([getCurrentPositionAsync(NOW), waited]);
    return { kind: 'found', position };
  } catch {
    return { kind: 'off' };
  }
}
