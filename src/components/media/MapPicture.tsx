import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '@/core/connection/settings';
import type { Point } from '@/platform/system/location';

import { Picture } from '../picture/Picture';
import { MapCredit, MapPin } from './MapMarks';

const ZOOM = 12;
const TILE = 256;
const TILES = 2 ** ZOOM;

/** The position of a point on the map, counted in tiles from the west and from the north. */
function tilesBefore({ latitude, longitude }: Point) {
  const north = Math.asinh(Math.tan((latitude * Math.PI) / 180)) / Math.PI;
  return { x: (0.5 + longitude / 360) * TILES, y: (0.5 - north / 2) * TILES };
}

interface MapPictureProps {
  point: Point;
  width: number;
  height: number;
  /** The middle of its lower edge marks the place. */
  marker?: ReactElement;
}

/** A picture of a map, such as for the rows of a list. */
export function MapPicture({ point, width, height, marker = <MapPin /> }: MapPictureProps) {
  const { x, y } = tilesBefore(point);
  const [across, down] = [width / 2 / TILE, height / 2 / TILE];
  const between = (from: number, to: number) =>
    Array.from({ length: Math.floor(to) - Math.floor(from) + 1 }, (_, i) => Math.floor(from) + i);

  const tiles = between(y - down, y + down).flatMap((row) =>
    between(x - across, x + across).map((column) => ({ column, row })),
  );
  return (
    <View role="img" aria-label="Map" style={[styles.map, { width, height }]}>
      {tiles.map(({ column, row }) => (
        <Picture
          key={`${column} ${row}`}
          source={tileAddress(column, row)}
          style={[
            styles.tile,
            { left: (column - x + across) * TILE, top: (row - y + down) * TILE },
          ]}
        />
      ))}
      <View style={styles.marker}>{marker}</View>
      <MapCredit />
    </View>
  );
}

/** After the last column in the east, the map starts again with the first one. */
const tileAddress = (column: number, row: number) =>
  settings.mapTiles
    .replace('{z}', String(ZOOM))
    .replace('{x}', String((column + TILES) % TILES))
    .replace('{y}', String(row));

const styles = StyleSheet.create({
  map: { overflow: 'hidden' },
  tile: { position: 'absolute', width: TILE, height: TILE },
  marker: { position: 'absolute', left: '50%', bottom: '50%', transform: [{ translateX: '-50%' }] },
});
