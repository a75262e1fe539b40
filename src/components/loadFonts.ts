/*
 * Loads the fonts in `fontFiles`; await it before drawing text.
 */
import { loadAsync } from 'expo-font';

import { fontFiles } from './fonts';

export const loadFonts = () => loadAsync(fontFiles);
