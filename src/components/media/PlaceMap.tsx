import { lazy, type ReactElement, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '@/core/connection/settings';
import type { Point } from '@/platform/location';
import { untilLoaded } from '@/platform/untilLoaded';

import { Colors } from '../theme/Colors';
import { MapCredit, MapPin } from './MapMarks';

const MapSurface = lazy(() => untilLoaded(() => import('@/platform/MapSurface')));

interface PlaceMapProps {
  /** The centre of the map when it opens; null while it isn't known. Later changes only move the marker. */
  point: Point | null;
  /** The middle of its lower edge marks the place. */
  marker?: ReactElement;
}

/** A map as wide as the screen. The person can move and zoom it. */
export function PlaceMap({ point, marker = <MapPin /> }: PlaceMapProps) {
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
          <MapCredit />
        </Suspense>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ map: { height: 300, backgroundColor: Colors.Light_Gray } });
