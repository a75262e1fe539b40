import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** The largest number of tiles. If a post has more files, the last tile says how many are missing. */
export const TILES = 5;

interface MediaGridProps {
  /** At most `TILES` elements. */
  tiles: ReactNode[];
  height: number;
}

/**
 * Arranges the files of a post as tiles. The height is known before the files load, so the list below never
 * jumps.
 */
export const MediaGrid = ({ tiles, height }: MediaGridProps) =>
  tiles.length < TILES ? (
    <View style={[styles.row, { height }]}>
      {tiles[0]}
      {tiles.length > 1 && <View style={styles.column}>{tiles.slice(1)}</View>}
    </View>
  ) : (
    <View style={styles.rows}>
      <View style={[styles.row, { height: height / 2 }]}>{tiles.slice(0, 2)}</View>
      <View style={[styles.row, { height: height / 2 }]}>{tiles.slice(2)}</View>
    </View>
  );

const GAP = 3;

const styles = StyleSheet.create({
  rows: { gap: GAP },
  row: { flexDirection: 'row', gap: GAP },
  column: { flex: 1, gap: GAP },
});
