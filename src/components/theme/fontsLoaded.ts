import { loadAsync } from 'expo-font';

import { fontFiles } from './fonts';

/** Resolves when the fonts have loaded. If that fails, the app uses the system's fonts. */
export const fontsLoaded = loadAsync(fontFiles).catch(() => undefined);
