import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE, UrlTile } from 'react-native-maps';

import type { Point } from './location';

export interface MapSurfaceProps {
  /** The place of the marker. The map shows it first, and doesn't move if it changes. */
  point: Point;
  /** The address of the map's pictures, with {z}, {x} and {y} in it. */
  tiles: string;
  /** The marker. The centre of its lower edge is at the point. */
  children: ReactElement;
}

const SPAN = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };
/**
 * Builds with a key show the map that belongs to the key. In all others, the map consists of the pictures
 * from `tiles`.
 */
const hasOwnMap = Boolean(process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY);

/** An interactive map that fills its parent. */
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
