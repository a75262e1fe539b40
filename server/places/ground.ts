/**
 * The streets, lakes and parks of an invented town. The town covers the whole earth, so that there are places
 * around every person. It is calculated from the numbers of its blocks, and so always looks the same.
 */

export interface Point {
  lat: number;
  lng: number;
}

/** Where the sample community lives. */
export const HOME: Point = { lat: 50.1, lng: 8.7 };

/** A position in the grid of streets, counted to the east and to the south. Whole numbers are crossings. */
export type Spot = [column: number, row: number];

/** The number of blocks around the equator. Each is about 150 m wide there. */
const BLOCKS = 2 ** 18;
/** The zoom at which a tile of a map shows one block. */
export const BLOCK_ZOOM = 18;

const decimals = (degrees: number) => Math.round(degrees * 1e7) / 1e7;

export const spotOf = ({ lat, lng }: Point): Spot => [
  (lng / 360 + 0.5) * BLOCKS,
  (0.5 - Math.asinh(Math.tan((lat * Math.PI) / 180)) / (2 * Math.PI)) * BLOCKS,
];

export const pointOf = ([column, row]: Spot): Point => ({
  lat: decimals((Math.atan(Math.sinh((0.5 - row / BLOCKS) * 2 * Math.PI)) * 180) / Math.PI),
  lng: decimals((column / BLOCKS - 0.5) * 360),
});

/** Moves a position of the straight grid a little, so that the streets are bent. */
export const bent = ([column, row]: Spot): Spot => [
  column + 2.2 * Math.sin(row / 12) + 0.16 * Math.sin(2.1 * column + 1.3 * row),
  row + 2.2 * Math.sin(column / 14) + 0.16 * Math.sin(1.7 * row + 2.3 * column),
];

/** The middle of a block. */
export const middleOf = (column: number, row: number) => bent([column + 0.5, row + 0.5]);

/** A random number from 0 to 1 that is always the same for a block and a purpose. */
export function chance(column: number, row: number, purpose = 0): number {
  let mixed = Math.imul(column, 374761393) + Math.imul(row, 668265263) + purpose * 1442695041;
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
  mixed = Math.imul(mixed ^ (mixed >>> 15), 2246822519);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

export const pick = <Item>(items: readonly Item[], share: number) =>
  items[Math.floor(share * items.length)];

export type Land = 'water' | 'park' | 'houses';

/** What is in a block. Lakes and parks cover several blocks. */
export function landAt(column: number, row: number): Land {
  const height =
    Math.sin(column / 7.3 + 1) + Math.sin(row / 6.1) + Math.sin((column + row) / 9.7 + 2);
  if (height < -2.3) return 'water';
  return height > 1.9 || chance(column, row) < 0.03 ? 'park' : 'houses';
}
