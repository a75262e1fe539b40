import { loadAsync } from 'expo-font';

import { fontFiles } from './fonts';

/** Ends when the fonts are there. Without them the app shows those of the system. */
export const fontsLoaded = loadAsync(fontFiles).catch(() => undefined);
