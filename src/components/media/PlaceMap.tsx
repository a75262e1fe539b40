import { lazy, type ReactElement, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '@/core/connection/settings';
import type { Point } from '@/platform/system/location';
import { untilLoaded } from '@/platform/system/untilLoaded';
import { hasGoogleMaps, hasMapView } from '@/platform/views/mapKey';

import { Colors } from '../theme/Colors';
import { width } from '../theme/ScreenSizing';
import { MapCredit, MapPin } from './MapMarks';
import { MapPicture } from './MapPicture';

const MapSurface = lazy(() => untilLoaded(() => import('@/platform/views/MapSurface')));

const HEIGHT = 300;

interface PlaceMapProps {
  /** The centre of the map when it opens; null while it isn't known. Later changes only move the marker. */
  point: Point | null;
  /** The middle of its lower edge marks the place. */
  marker?: ReactElement;
}

/** A map as wide as the screen. The person can move and zoom it, unless the phone can't show such a map. */
export function PlaceMap({ point, marker = <MapPin /> }: PlaceMapProps) {
  if (point && !hasMapView) {
    return <MapPicture point={point} width={width} height={HEIGHT} marker={marker} />;
  }
  return (
    <View
      // Lets the person drag the map without moving the sheet around it.
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      style={styles.map}
    >
      {point && (
        <Suspense>
          <MapSurface point={point} tiles={settings.mapTiles}>
            {marker}
          </MapSurface>
          {!hasGoogleMaps && <MapCredit />}
        </Suspense>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ map: { height: HEIGHT, backgroundColor: Colors.Light_Gray } });
