import { type FontSource, loadAsync } from 'expo-font';

import { platformName } from '@/platform/system/device';

import { fontFiles } from './fonts';

/** Android slants the letters of a font itself. An iPhone shows them upright if it has no italic ones. */
const italics: Record<string, FontSource | undefined> =
  platformName === 'ios'
    ? {
        RobotoRegular: require('@expo-google-fonts/roboto/400Regular_Italic/Roboto_400Regular_Italic.ttf'),
        Sylfaen: require('@expo-google-fonts/gelasio/400Regular_Italic/Gelasio_400Regular_Italic.ttf'),
      }
    : {};

const families = Object.entries(fontFiles).map(([fontFamily, path]) => {
  const italic = italics[fontFamily];
  const slanted = italic ? [{ path: italic, style: 'italic' as const }] : [];
  return { fontFamily, fontDefinitions: [{ path }, ...slanted] };
});

/** Resolves when the fonts have loaded. If that fails, the app uses the system's fonts. */
export const fontsLoaded = loadAsync(families).catch(() => undefined);
