import { hideAsync, preventAutoHideAsync } from 'expo-splash-screen';

/** Keeps the splash picture up until the app has something to show. */
export function keepSplash() {
  preventAutoHideAsync().catch(() => undefined);
}

export function hideSplash() {
  hideAsync().catch(() => undefined);
}
