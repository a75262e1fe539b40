import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import MapView, { Marker, PROVIDER_GOOGLE, UrlTile } from 'react-native-maps';

import type { Point } from '../system/location';
import { hasGoogleMaps } from './mapKey';

export interface MapSurfaceProps {
  /** The place of the marker. The map shows it first, and doesn't move if it changes. */
  point: Point;
  /** The address of the map's pictures, with {z}, {x} and {y} in it. */
  tiles: string;
  /** The marker. The centre of its lower edge is at the point. */
  children: ReactElement;
}

const SPAN = { latitudeDelta: 0.0922, longitudeDelta: 0.0421 };

/** An interactive map that fills its parent. Can only be used if `hasMapView` is true. */
export default function MapSurface({ point, tiles, children }: MapSurfaceProps) {
  const [height, setHeight] = useState(0);
  return (
    <MapView
      provider={hasGoogleMaps ? PROVIDER_GOOGLE : undefined}
      initialRegion={{ ...point, ...SPAN }}
      style={StyleSheet.absoluteFill}
    >
      {!hasGoogleMaps && <UrlTile urlTemplate={tiles} shouldReplaceMapContent />}
      <Marker
        coordinate={point}
        description="you are here"
        // Apple's map would put the marker's centre at the point.
        centerOffset={{ x: 0, y: -height / 2 }}
      >
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{children}</View>
      </Marker>
    </MapView>
  );
}
