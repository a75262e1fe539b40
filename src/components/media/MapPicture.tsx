import { StyleSheet, View } from 'react-native';

import { settings } from '@/core/connection/settings';
import type { Point } from '@/platform/location';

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
  /** The width and the height. */
  size: number;
}

/** A small picture of a map, for rows of a list. */
export function MapPicture({ point, size }: MapPictureProps) {
  const { x, y } = tilesBefore(point);
  const half = size / 2 / TILE;
  const between = (from: number, to: number) =>
    Array.from({ length: Math.floor(to) - Math.floor(from) + 1 }, (_, i) => Math.floor(from) + i);

  const tiles = between(y - half, y + half).flatMap((row) =>
    between(x - half, x + half).map((column) => ({ column, row })),
  );
  return (
    <View role="img" aria-label="Map" style={[styles.map, { width: size, height: size }]}>
      {tiles.map(({ column, row }) => (
        <Picture
          key={`${column} ${row}`}
          source={tileAddress(column, row)}
          style={[styles.tile, { left: (column - x + half) * TILE, top: (row - y + half) * TILE }]}
        />
      ))}
      <View style={styles.pin}>
        <MapPin />
      </View>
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
  pin: { position: 'absolute', left: '50%', bottom: '50%', transform: [{ translateX: '-50%' }] },
});
