import { lazy, type ReactElement, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '@/core/connection/settings';
import type { Point } from '@/platform/location';
import { untilLoaded } from '@/platform/untilLoaded';

import { Colors } from '../theme/Colors';
import { MapCredit, MapPin } from './MapMarks';

const MapSurface = lazy(() => untilLoaded(() => import('@/platform/MapSurface')));

interface PlaceMapProps {
  /** The map opens around it, and is empty until it's known. When it changes, only the marker moves. */
  point: Point | null;
  /** Marks the place with the middle of its lower edge. */
  marker?: ReactElement;
}

/** A map across the screen, to look around in. */
export function PlaceMap({ point, marker = <MapPin /> }: PlaceMapProps) {
  return (
    <View
      // A drag moves the map, not the sheet that it may lie in.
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
