import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** So many files of a post are seen; the last tile then tells how many more there are. */
export const TILES = 5;

interface MediaGridProps {
  /** One for each file that is seen, at most `TILES`. */
  tiles: ReactNode[];
  height: number;
}

/** A post's files. How high they stand depends on their number alone, so nothing moves. */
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
