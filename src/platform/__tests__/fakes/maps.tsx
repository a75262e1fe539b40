import { Platform, View, type ViewProps } from 'react-native';

/** `react-native-maps` in an app without a key for Google's maps: on Android, its map can't be created. */
export default function MapView({ children }: ViewProps) {
  if (Platform.OS === 'android') throw new Error('API key not found');
  return <View role="application">{children}</View>;
}

export const Marker = View;
export const UrlTile = View;
