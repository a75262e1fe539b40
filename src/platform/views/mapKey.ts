import { Platform } from 'react-native';

/** Whether maps are those of Google, on phones. All others consist of the app's own pictures. */
export const hasGoogleMaps =
  Platform.OS !== 'web' && Boolean(process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY);

/** Android's map view ends the app if it finds no key. */
export const hasMapView = Platform.OS !== 'android' || hasGoogleMaps;
