import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the splash screen until `hideSplash` is called. */
export function keepSplash() {
  preventAutoHideAsync().catch(() => undefined);
}

export function hideSplash() {
  hideAsync().catch(() => undefined);
}
