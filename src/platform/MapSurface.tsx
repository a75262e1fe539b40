import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE, UrlTile } from 'react-native-maps';

import type { Point } from './location';

export interface MapSurfaceProps {
  /** Where the marker stands. The map opens there, and isn't moved again. */
  point: Point;
  /** The address of the map's pictures, with {z}, {x} and {y} in it. */
  tiles: string;
  /** The marker; the middle of its lower edge shows the place. */
  children: ReactElement;
}

const SPAN = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };
/** A build with a key shows the map that belongs to it, any other one the pictures. */
const hasOwnMap = Boolean(process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY);

/** A map that fills its place and can be moved. */
export default function MapSurface({ point, tiles, children }: MapSurfaceProps) {
  return (
    <MapView
      provider={hasOwnMap ? PROVIDER_GOOGLE : undefined}
      initialRegion={{ ...point, ...SPAN }}
      style={StyleSheet.absoluteFill}
    >
      {!hasOwnMap && <UrlTile urlTemplate={tiles} shouldReplaceMapContent />}
      <Marker coordinate={point} description="you are here">
        {children}
      </Marker>
    </MapView>
  );
}
